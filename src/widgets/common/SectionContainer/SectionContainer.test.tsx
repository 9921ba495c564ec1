/*
 * Shows that the label alone draws no button: with `onViewAll` among the actions one is found,
 * with empty actions none is.
 */
import { render, screen } from '@testing-library/react-native';

import { SectionContainer } from './SectionContainer';

test.each([
  ['can', { onViewAll: jest.fn() }, 1],
  ['can’t', {}, 0],
])('the button for all shows on a page that %s open them', async (_, actions, buttons) => {
  await render(<SectionContainer title="Oils" ctaButtonText="All" actions={actions} />);
  expect(screen.queryAllByRole('button', { name: 'All' })).toHaveLength(buttons);
});
