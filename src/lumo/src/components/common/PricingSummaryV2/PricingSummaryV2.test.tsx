import { render, screen } from '@testing-library/react-native';

import PricingSummaryV2, { type IPricingSummaryV2Props } from '.';

test.each<[IPricingSummaryV2Props, string]>([
  [{ actualPrice: 999, discountedPrice: 549, displayDiscountedPrice: 499 }, '₹499₹999'],
  [{ actualPrice: 999, discountedPrice: 549, displayDiscountedPrice: 0 }, '₹549₹999'],
  [{ actualPrice: '1199', discountedPrice: '949' }, '₹949₹1199'],
  [{ actualPrice: 999, discountedPrice: 999, discountText: '5% back' }, '₹9995% back'],
  [{ actualPrice: 999 }, '₹999'],
  [{ actualPrice: 999, discountedPrice: 0 }, '₹0₹999'],
  [{ discountedPrice: 499 }, '₹499'],
  [{ discountText: '10% OFF' }, '10% OFF'],
  [{ actualPrice: 199, isFree: true }, 'FREE₹199'],
  [{ actualPrice: 199, discountedPrice: 99, isFree: true, placeholder: 'Gift' }, 'Gift₹199'],
  [{ actualPrice: 499, showMRPDisclaimer: true }, '₹499MRP Inclusive of all Taxes'],
  [{ actualPrice: {} as never, discountedPrice: null, discountText: [] as never, config: null as never }, ''],
])('%j reads "%s"', async (props, text) => {
  await render(<PricingSummaryV2 {...props} />);
  expect(screen.root).toHaveTextContent(text);
});
