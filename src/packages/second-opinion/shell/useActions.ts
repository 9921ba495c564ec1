import { useNavigation } from '@react-navigation/native';

import { type ICoreContext, useCoreContext } from '@/core/coreContext';

import { SO_EVENT_NAMES } from './analytics/eventNames';
import { trackEvent } from './analytics/useAnalytics';
import type { SOCta } from './soCta';

export type IGenericAction = Parameters<ICoreContext['genericAction']>[0];

export interface IActions {
  genericActionHandler: (action: IGenericAction) => void;
  /** Runs the record's action, and reports the press. A record with data of the customer's own needs one to report. */
  genericCtaHandler: (cta: SOCta, source?: string, reported?: SOCta) => void;
}

export const GO_BACK: IGenericAction = { actionName: 'GO_BACK', params: {} };
export const GO_BACK_CTA: SOCta = { action: 'GO_BACK', actionData: {}, label: '' };

/** For what a press does at once. After an answer or a timer, see `useActionsWhileFocused`. */
export function useActions(): IActions {
  const { genericAction } = useCoreContext();
  return {
    genericActionHandler: genericAction,
    genericCtaHandler(cta, source, reported = cta) {
      if (cta.action) genericAction({ actionName: cta.action, params: cta.actionData });
      trackEvent(SO_EVENT_NAMES.CTA_ACTION_CLICKED, { state: cta.label, ...(source && { source }), ...reported });
    },
  };
}

/**
 * For a step that has waited. "REPLACE_NAV" and "GO_BACK" act on whatever screen is on top, so these do nothing once
 * the customer has left the screen or another one covers it.
 */
export function useActionsWhileFocused(): IActions {
  const navigation = useNavigation();
  const { genericActionHandler, genericCtaHandler } = useActions();
  return {
    genericActionHandler(action) {
      if (navigation.isFocused()) genericActionHandler(action);
    },
    genericCtaHandler(...press) {
      if (navigation.isFocused()) genericCtaHandler(...press);
    },
  };
}
