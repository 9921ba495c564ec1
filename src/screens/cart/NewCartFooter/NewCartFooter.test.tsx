import { render, screen } from '@testing-library/react-native';

import { NewCartFooter } from './NewCartFooter';

test.each([
  [200, 100, ['₹200', '₹300', '33% OFF']],
  [71, 29, ['₹71', '₹100', '29% OFF']],
  [1999, 1, ['₹1999', '₹2000']],
  [200.1, 100.2, ['₹200.1', '₹300.3', '33% OFF']],
  [90.36, 10.04, ['₹90.36', '₹100.4', '10% OFF']],
  [200, 0, ['₹200']],
  [0, 0, ['₹0']],
])('%d after a discount of %d reads %j', async (displayDiscountedPrice, discountAmount, texts) => {
  await render(<NewCartFooter state={{ pricing: { displayDiscountedPrice, discountAmount } }} />);
  expect(screen.getAllByText(/₹|OFF/)).toEqual(texts.map((text) => screen.getByText(text)));
});
