import { useState } from 'react';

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
  const [isAsking, setIsAsking] = useState(false);

  async function ask() {
    if (isAsking) return;
    setIsAsking(true);
    await openBottomSheetThroughFetchingWithSuggestionsApi({
      ...SUGGESTION_OCCASIONS.NOTIFY_ME,
      // Also for a record that doesn't tell: nothing was added to the cart.
      product: { ...product, outOfStock: true },
      data: suggestions,
      handleNotifyMe: onNotifyMe,
    });
    setIsAsking(false);
  }

  return <BarButton label={PRODUCT_NOTIFY_ME_LABEL} isBusy={isAsking} onPress={() => void ask()} />;
}
