/*
 * Renders the card through its page wrapper, with the actions module mocked, and checks what a
 * press sends out and when the card stays away.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { takeEvents } from '@testing/events';

import { useEventSwitch } from '@/actions';

import { DiagnosisEntrypointGenericWrapper } from '.';

jest.mock('@/actions');
const onEventSwitch = jest.fn();
jest.mocked(useEventSwitch).mockReturnValue({ onEventSwitch });

test('the button reports what its page says and leads on', async () => {
  const properties = { page: 'Home' };
  const cta = { ctaLabel: 'Start', action: 'SHOP', actionData: { category: 'hair' } };
  await render(
    <DiagnosisEntrypointGenericWrapper
      cardTitle="What does your hair need?"
      cta={{ ...cta, analyticsData: { eventName: 'Diagnosis Clicked', properties } }}
    />,
  );
  await fireEvent.press(screen.getByText('Start'));
  // The event carries the page's own properties unchanged, and it is the only one that the press
  // causes.
  expect(await takeEvents()).toEqual([['Diagnosis Clicked', properties]]);
  expect(onEventSwitch).toHaveBeenCalledWith('SHOP', { category: 'hair' });
});

test('without a title there is no card', async () => {
  await render(<DiagnosisEntrypointGenericWrapper cardSubtitle="Ten questions" cta={{ ctaLabel: 'Start' }} />);
  // The pattern matches a text of one character or more, so the subtitle and the button's label
  // must be gone as well, not just the title.
  expect(screen.queryByText(/./)).toBeNull();
});
