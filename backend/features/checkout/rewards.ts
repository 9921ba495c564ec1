import type { Sent } from '@/core/shape';
import type { cardCheckAnswer } from '@/shared/payments/offers/rewardRequests';
import type { rewardsAnswer } from '@/stores/payments';

import { ok, refuse } from '../../answers.ts';
import { linesOf } from '../../cart/basket.ts';
import { billOf } from '../../cart/bill.ts';
import { cartsOf } from '../../cart/carts.ts';
import { paymentInfoOf, rewardedAmountOf } from '../../cart/paymentInfo.ts';
import { newCustomers } from '../../customers.ts';
import { REWARDED_CARD_RANGES, REWARDS } from '../../data/paying/rewards.ts';
import { record, textOf } from '../../requests.ts';
import { rupees } from '../../rupees.ts';
import type { Feature } from '../../site.ts';

const isKnown = (rewardId: string) => REWARDS.some((it) => it.rewardId === rewardId);

export const rewards: Feature = (site) => {
  const { api, shared } = site;
  const customers = shared(newCustomers);
  const { catalogue, cartOf } = cartsOf(site);

  api.get('/wallet/twid', customers.only, (c) => {
    const chosenId = c.req.query('rewardId') ?? '';
    if (chosenId && !isKnown(chosenId)) return refuse(c, 404, 'This reward has ended.');
    const { id, walletPoints: balance } = c.get('customer');
    const { basket, kit, coupon, walletPoints } = cartOf(c);
    const { toPay } = billOf(linesOf(basket, catalogue, kit), coupon, Math.min(walletPoints, balance));

    const [recommendedMethod, ...otherMethods] = REWARDS.map(({ rewardId, title, worth, isForCards }) => ({
      rewardId,
      title,
      subtitle: `Use ${rupees(rewardedAmountOf(toPay, worth))}${isForCards ? ' when you pay by card' : ' on this order'}`,
      icon: `${new URL(c.req.url).origin}/images/icons/${isForCards ? 'card' : 'gift'}.svg`,
      applicableOnPaymentMethod: isForCards ? 'card' : 'all',
      additionalPaymentData: { payment_method: 'TWID', split_amount: rewardedAmountOf(toPay, worth) },
    })).filter(({ additionalPaymentData }) => additionalPaymentData.split_amount > 0);

    return ok(c, {
      recommendedMethod,
      otherMethods,
      paymentInfo: paymentInfoOf(toPay, chosenId),
      clientAuthToken: `cat_twid_${id}`,
      analyticsData: { isEligible: recommendedMethod !== undefined },
    } satisfies Sent<typeof rewardsAnswer>);
  });

  api.post('/wallet/twid/verify', customers.only, record, (c) => {
    const { cardBin, rewardId } = c.req.valid('json');
    if (!isKnown(textOf(rewardId))) return refuse(c, 404, 'This reward has ended.');
    const isCardEnabled = REWARDED_CARD_RANGES.test(textOf(cardBin));
    const calloutData = isCardEnabled
      ? { text: 'Your <b>reward</b> holds for this card', backgroundColor: '#2E7D52' }
      : { text: 'Your reward holds for <b>Visa cards</b> only', backgroundColor: '#B3261E' };
    return ok(c, { isCardEnabled, calloutData } satisfies Sent<typeof cardCheckAnswer>);
  });
};
