import { render, screen } from '@testing-library/react-native';

import { CartPricingSummaryItem } from '.';

test.each([
  [-50, '- ₹50'],
  [649.5, '₹649.5'],
  [0, '₹0'],
])('%d reads "%s"', async (value, text) => {
  await render(<CartPricingSummaryItem summaryItem={{ label: 'Items', value }} />);
  expect(screen.getByText(text)).toBeOnTheScreen();
});
