import type { IAppAction } from '@/core/actions';
import { pathTo } from '@/core/navigation/pathTo';
import { SCREENS } from '@/core/navigation/screenNames';

import type { KitProduct } from './kitState';
import type { KitMilestoneTab } from './shape';

/** What hands a finished kit to the cart. */
export function goToCartAction(tab: KitMilestoneTab, kit: readonly KitProduct[]): IAppAction {
  const { ctaAction, couponCode = '', emptyCart = true, source = 'Build Your Own Kit' } = tab;
  const products = Object.fromEntries(kit.map(({ urlKey = '' }) => [urlKey, 1]));
  if (ctaAction?.actionData) return { ...ctaAction, actionData: { ...ctaAction.actionData, products } };
  return {
    action: 'APP_NAV',
    actionData: pathTo(SCREENS.ATC_INTERSTITIAL, {
      products,
      doctor: false,
      coupon: couponCode,
      emptyCart,
      source,
    }),
  };
}
