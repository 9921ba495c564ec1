/*
 * Gives the bottom bar its button for a product that can't be bought now: one runs a configured
 * app action, the other opens a sheet with suggestions. Both start asynchronous work from a press
 * and drop the promise with void.
 */
import { useRef } from 'react';

import { useAppActions } from '@/actions';
import { useLocalisationContext } from '@/lumo/src/localisation';
import {
  type AtcSheetProducts,
  openBottomSheetThroughFetchingWithSuggestionsApi,
  SUGGESTION_OCCASIONS,
} from '@/stores/suggestions';
import type { IBaseProduct } from '@/utils/product';

import { BarButton } from './BarButton';
import type { IDiscontinuedProductCta } from './shape';

export function DiscontinuedButton({ label = '', action = '', actionData = {} }: IDiscontinuedProductCta) {
  const { handleAppAction } = useAppActions();
  // Without a category the event still carries a link, as an empty string.
  const eventData = { Source: 'Discontinued PDP', label, link: actionData.category || '' };
  const analyticsPayload = { eventName: 'CTA Clicked', eventData };
  return <BarButton label={label} onPress={() => void handleAppAction({ action, actionData, analyticsPayload })} />;
}

interface INotifyMeButtonProps {
  product: IBaseProduct;
  suggestions?: AtcSheetProducts;
  onNotifyMe?: () => void;
}

export function NotifyMeButton({ product, suggestions, onNotifyMe }: INotifyMeButtonProps) {
  const { PRODUCT_NOTIFY_ME_LABEL } = useLocalisationContext();
  // A ref and not state, since it changes at once: a second tap before the next render is already
  // turned away. Nothing drawn depends on it, so no render is needed.
  const isAsking = useRef(false);

  async function ask() {
    if (isAsking.current) return;
    isAsking.current = true;
    await openBottomSheetThroughFetchingWithSuggestionsApi({
      ...SUGGESTION_OCCASIONS.NOTIFY_ME,
      // Also for a record that doesn't tell: nothing was added to the cart.
      product: { ...product, outOfStock: true },
      data: suggestions,
      handleNotifyMe: onNotifyMe,
    });
    isAsking.current = false;
  }

  return <BarButton label={PRODUCT_NOTIFY_ME_LABEL} onPress={() => void ask()} />;
}
