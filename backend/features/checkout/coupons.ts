import type { Sent } from '@/core/shape';
import type { couponList } from '@/screens/checkout/coupons/couponList';

import { ok } from '../../answers.ts';
import { linesOf } from '../../cart/basket.ts';
import type { Line } from '../../cart/bill.ts';
import { billOf } from '../../cart/bill.ts';
import { cartsOf } from '../../cart/carts.ts';
import type { Coupon } from '../../data/offers.ts';
import { COUPONS, TOP_UPS } from '../../data/offers.ts';
import { rupees } from '../../rupees.ts';
import type { Feature } from '../../site.ts';

type Offer = NonNullable<Sent<typeof couponList>['availableCoupons']>[number];

function couponOffer({ code, amount, percent, from }: Coupon, lines: readonly Line[], origin: string) {
  const { couponDiscount, couponRefusal } = billOf(lines, code);
  const reach = from > 0 ? `products worth ${rupees(from)} and more` : 'any order';
  return {
    id: code,
    type: 'coupon',
    code,
    logo: `${origin}/images/icons/tag.svg`,
    offerText: `Get ${amount ? rupees(amount) : `${percent}%`} off`,
    offerDescription: `On ${reach}`,
    termsAndConditions: [`Valid on ${reach}.`, 'One coupon can be used for an order.', 'Shipping is not discounted.'],
    isApplicable: !couponRefusal,
    dynamicText: couponRefusal || `You save ${rupees(couponDiscount)} with this coupon`,
    buttonText: 'Apply',
  } satisfies Offer;
}

function topUpOffer(origin: string) {
  const [{ amount, bonus }] = TOP_UPS;
  return {
    id: 'top-up',
    type: 'walletRecharge',
    code: `WALLET${bonus}`,
    amount,
    bonus,
    logo: `${origin}/images/icons/wallet.svg`,
    offerText: `Get ${rupees(bonus)} extra in your wallet`,
    offerDescription: `When you add ${rupees(amount)} to it`,
    termsAndConditions: ['The bonus is added once the top-up is paid.', 'Money in the wallet pays for orders only.'],
    isApplicable: true,
    dynamicText: `Pay with ${rupees(amount + bonus)} for the price of ${rupees(amount)}`,
    buttonText: 'Add Money',
  } satisfies Offer;
}

/** The offers, judged against the asker's cart. */
export const coupons: Feature = (site) => {
  const { catalogue, cartOf } = cartsOf(site);

  site.api.get('/offers/cart', (c) => {
    const { origin } = new URL(c.req.url);
    const { basket, owner } = cartOf(c);
    const lines = linesOf(basket, catalogue);
    const offers = COUPONS.filter(({ isListed }) => isListed).map((coupon) => couponOffer(coupon, lines, origin));
    return ok(c, {
      listTitle: 'Offers for you',
      availableCoupons: [...offers, ...(owner ? [topUpOffer(origin)] : [])],
    });
  });
};
