import type { CtaAction } from '../ctaAction';

/** What came of an action. Only "ENDPOINT" has an answer to tell of. */
export interface ICtaOutcome {
  action?: string;
  status?: boolean;
  message?: string;
  data?: unknown;
  /** False keeps the sheet open whose button was pressed. */
  closeRewardModal?: boolean;
}

/** A card asks its page to run an action. */
export interface ICtaPress {
  onClickEventData: CtaAction;
  /** Called when the back end has done it or the cart has taken it in, and for any other action at once. */
  callBack?: (outcome?: ICtaOutcome) => void;
  /** "REWARD" for a press that earns one. */
  type?: string;
}
