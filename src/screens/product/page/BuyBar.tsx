/*
 * Hands the buying part of the page's state to the bottom button and turns its presses into
 * analytics events and actions.
 */
import { useEventSwitch } from '@/actions';
import { triggerAllAnalyticsEvents } from '@/utils/analytics';

import { BottomButton, type OnBottomPDPCtaClick } from '../buying';
import type { IShownProduct } from './usePageRecords';

/** The bar under the page, with what the page's answer says about buying. */
export function BuyBar({ product, state, actions, onNotifyMe }: IShownProduct & { onNotifyMe: () => void }) {
  const { buyNowOptions, bottomSheetProducts, notifyMeBottomSheetProducts, discontinuedProductConfig } = state;
  const { onEventSwitch } = useEventSwitch();

  // The event and the action don't depend on each other: a press may bring either, both or
  // neither. The third argument may be left out, and the action isn't waited for.
  const onBottomPDPCtaClick: OnBottomPDPCtaClick = (action, actionData, { eventName, properties = {} } = {}) => {
    if (eventName) triggerAllAnalyticsEvents(eventName, properties, '');
    if (action) void onEventSwitch(action, { ...actionData });
  };

  // revertToDefault holds when the buying options are missing or have no items. In packCard the
  // product comes after the spread, so it wins over one of the same name there.
  return (
    <BottomButton
      dynamicState={{
        category: state.context.category,
        product,
        revertToDefault: !buyNowOptions?.items?.length,
        bottomSheetProducts,
        notifyMeBottomSheetProducts,
        discontinuedProductCta: discontinuedProductConfig?.cta,
      }}
      onNotifyMe={onNotifyMe}
      packCard={{ ...buyNowOptions, product }}
      actions={{ onBottomPDPCtaClick, setStickyPdpButtonHeight: actions.setStickyPdpButtonHeight }}
      stickyButtonsConfig={state.stickyButtonsConfig}
    />
  );
}
