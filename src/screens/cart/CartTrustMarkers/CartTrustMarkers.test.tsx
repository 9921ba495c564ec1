import { render, screen } from '@testing-library/react-native';

import { CartTrustMarkers } from '.';

test.each([
  [[{ text: 'Tested' }, {}], false, true],
  [[{ text: 'Tested' }], true, false],
  [[], false, false],
])('markers %j, loading: %s', async (trustmarkers, isLoading, isShown) => {
  await render(<CartTrustMarkers state={{ displayText: 'Trusted', trustmarkers }} isLoading={isLoading} />);
  expect(screen.queryAllByText(/Trusted|Tested/)).toHaveLength(isShown ? 2 : 0);
});
