import { type IAnswer, postResource } from '@/core/http';
import { flag, record, text } from '@/core/shape';
import { toast } from '@/core/toast';
import { change, type IChange } from '@/session/changes';

import { checkBnplEligibility, shouldDoEligibilityCheck } from '../payment-eligibility';
import type { CartRecord } from './cartRecord';
import { askForCart, cartAddress, type IParams, isGuestAsking, SORRY, takeInCart } from './cartRequests';
import { type ICartProgress, useCartStore, watchCart, whileShown } from './useCartStore';

const { getState: store } = useCartStore;

/** Not that it failed: a second piece would stand beside the first. */
const UNHEARD = 'We had no answer. Please look into your cart before you try again.';

const changeAnswer = record({ isError: flag, message: text });

/** The cart that a change is answered with may itself tell of a refusal. */
async function send({ address = cartAddress(), body = {}, params, isAccepted }: ICartChange): Promise<IAnswer> {
  const answer = await postResource(address, body, { params });
  const { isError, message = answer.message } = changeAnswer(answer.data) ?? {};
  return isError || isAccepted?.(answer.data) === false ? { ...answer, isError: true, message } : answer;
}

const fetchAnew = () => whileShown({ isCartLoading: true }, () => askForCart({}, { isQuiet: true }));

interface IOutcome extends IAnswer {
  /** What the answer told of the cart. The store holds it by now. */
  cart?: Partial<CartRecord>;
}

export interface ICartChange extends Pick<IChange, 'wish' | 'doneText'> {
  /** What the store tells of it until its end. */
  shows: Partial<ICartProgress>;
  address?: string;
  body?: object;
  params?: IParams;
  /** For an answer that doesn't tell the cart, which is then asked for: whether it tells of a success. */
  isAccepted?: (data: unknown) => boolean;
  /** The customer also reads the message of a success. */
  isAnnounced?: boolean;
  /** In place of the reason that the back end gives. */
  failureText?: string;
  report?: (outcome: IOutcome) => void;
  /** Called right before the request leaves. Returns what tells later whether the cart is as it was to become. */
  foresee?: () => () => boolean;
  /** Why the cart that came means a refusal, where the answer itself may not say so. */
  refusalIn?: (cart: Partial<CartRecord>) => string | undefined;
  /** Called once the cart of a refusal is in. True when the caller has shown the reason, and no toast is needed. */
  showRefusal?: () => boolean;
}

/** Resolves to whether it worked. Else the customer has been told. */
export async function changeCart(details: ICartChange): Promise<boolean> {
  const { shows, params, isAccepted, isAnnounced, report, foresee, refusalIn, showRefusal } = details;
  const isEligibilityCheckDue = shouldDoEligibilityCheck(store());
  let isSameCart = watchCart();
  let isMade: (() => boolean) | undefined;
  let outcome: IOutcome = {};
  /** Nobody needs to ask for the cart after the answer, unless that came in short or not at all. */
  let isCartTold = false;

  async function request(): Promise<IAnswer> {
    // An order that was placed while this one waited has emptied another cart.
    isSameCart = watchCart();
    isMade = foresee?.();
    const isGuests = isGuestAsking();
    const answer = await send(details);
    if (!isSameCart()) return {};
    const cart = isAccepted ? undefined : takeInCart(answer, isGuests, params);
    isCartTold = cart?.products !== undefined;
    if (isCartTold) useCartStore.setState({ changedAt: Date.now() });
    const refusal = cart && refusalIn?.(cart);
    outcome = refusal === undefined ? { ...answer, cart } : { ...answer, cart, isError: true, message: refusal };
    report?.({ ...answer, cart });
    if (cart && isEligibilityCheckDue) void checkBnplEligibility();
    if (outcome.isError) return outcome;
    if (isAccepted) isCartTold = await fetchAnew();
    else if (!cart) throw new Error('The answer holds no cart.');
    if (isAnnounced) toast('success', answer.message);
    return outcome;
  }

  /** Nothing for whoever sees it already, or whose cart is gone. */
  const isFailureTold = () => !isSameCart() || (outcome.cart !== undefined && showRefusal?.() === true);

  const ending = await whileShown(shows, () =>
    change({
      what: 'cart',
      wish: details.wish,
      request,
      refetch: async () => isCartTold || !isSameCart() || fetchAnew(),
      isMade: () => isMade?.() ?? false,
      failureText(reason) {
        if (isFailureTold()) return '';
        // Of a call that fails, the cart tells no reason.
        return details.failureText || (isAccepted || outcome.isError ? reason : '') || SORRY;
      },
      unheardText: UNHEARD,
      doneText: details.doneText ?? 'Your cart is changed.',
    }),
  );
  return ending === 'done' && isSameCart();
}
