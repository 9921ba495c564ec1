/*
 * Runs the same coupon journey in two cart layouts, each reached through its own brand. The bill
 * is checked after every change that succeeds, so a coupon that shows as applied without lowering
 * the sum fails the journey.
 */
import { journey } from '../../journey.ts';

const LAYOUTS = [
  { layout: 'classic', brand: 'RV', total: '₹1,298', reduced: '₹1,169' },
  { layout: 'new', brand: 'ZV', total: '₹658', reduced: '₹593' },
] as const;

for (const { layout, brand, total, reduced } of LAYOUTS) {
  journey(`coupons are picked, removed and refused in the ${layout} cart`, async ({ goTo, open, page, see, tap }) => {
    const bill = page.getByTestId('paymentSummary').filter({ visible: true });
    const owes = (amount: string) => bill.filter({ hasText: `To Pay${amount}` }).waitFor();
    async function pickCare10(): Promise<void> {
      await tap('Apply Coupon');
      await tap('Apply CARE10');
      await see("'CARE10' applied");
      await owes(reduced);
    }

    await open(brand);
    await goTo('ATCInterstitial', { products: { [`${brand}1001`]: 2 } });
    await owes(total);
    await pickCare10();
    await tap('REMOVE');
    await owes(total);

    await tap('Apply Coupon');
    await see('Offers for you');
    await page.getByLabel('Coupon code').fill('SUMMER25');
    await page.getByTestId('couponEntryCta').click();
    await page.getByTestId('couponRefusal').getByText('This coupon has expired.').waitFor();
    await tap('Back');
    // Picking the valid coupon again shows that the refused code neither stayed on the cart nor
    // blocks the next one.
    await pickCare10();
  });
}
