/*
 * Decides what the button of a diagnosis step does, by the action name that came with it. Each
 * press is reported first, and then navigates, moves to the next step, fills the cart or toggles
 * the booking sheet. All of these but the cart also write a provisional diagnosis into the health
 * record.
 */
import { type IGenericAction, useGenericActions } from '@/actions';
import { pathTo } from '@/core/navigation/pathTo';
import { SCREENS } from '@/core/navigation/screenNames';
import { CART_ADD_ACTION, onMultiUpdateCartV2 } from '@/stores/cart';

import { CONFIRM_CARD, postEHRData, PROVISIONAL } from './postEHRData';
import type { DiagnosisAnalyticsData, DiagnosisSheetStep } from './shape';
import { useConfirmDiagnosisTracking } from './useConfirmDiagnosisTracking';

export const DOCTOR_APPOINTMENT = 'DOCTOR_APPOINTMENT';

export type PressedStep = DiagnosisSheetStep & { analyticsData?: DiagnosisAnalyticsData };

/** The cart opens at once, and fills while the customer looks. */
function handleBuyNowPress(
  { products = [] }: DiagnosisSheetStep,
  handleGenericAction: (action: IGenericAction) => void,
) {
  // One of each product: two products give two items with quantity 1.
  const items = products.map((product) => ({ action: CART_ADD_ACTION, product, quantity: 1 }) as const);
  void onMultiUpdateCartV2({ items, isMiniCart: false });
  handleGenericAction({ actionName: 'APP_NAV', params: pathTo(SCREENS.CART, { isBuyTriggered: true }) });
}

/** What the button of a step does. */
export function useConfirmDiagnosisSheetNavigation(onToggleBottomSheet: () => void, page = 'Home') {
  const { handleGenericAction } = useGenericActions();
  // Clicks in the sheet are reported under `page`, which is 'Home' unless the caller names
  // another.
  const { triggerBottomSheetCTAClickedEvent } = useConfirmDiagnosisTracking({ screen: page });

  function handleCtaPress({ analyticsData = {}, ...step }: PressedStep, next: () => void): void {
    const { actionName = '', params } = step.cta?.actionParams ?? {};
    const confirm = () => void postEHRData({ ...analyticsData, type: PROVISIONAL, source: CONFIRM_CARD });
    // Comes before the switch, so a press with an unknown action is still reported, though nothing
    // else follows.
    triggerBottomSheetCTAClickedEvent(analyticsData);
    switch (actionName) {
      case 'APP_AUTH_NAV':
      case 'APP_NAV':
        confirm();
        return handleGenericAction({ actionName, params });
      case 'GET_RECOMMENDED_PRODUCTS':
        confirm();
        return next();
      case 'BUY_NOW':
        // Neither posts a record nor calls `next`.
        return handleBuyNowPress(step, handleGenericAction);
      case DOCTOR_APPOINTMENT:
        confirm();
        return onToggleBottomSheet();
    }
  }
  return { handleCtaPress };
}
