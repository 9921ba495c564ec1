import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { API_URL } from '@/config/apiUrl';
import { fetchResource } from '@/core/http';
import { address, flag, list, orElse, record, type Shaped, text } from '@/core/shape';
import { useRawUserStore } from '@/session/user';

import { CLEAR, useCartTalkToDoctorNudgeSelection } from '../talk-to-doctor';
import { type CartRecord, needsDoctor } from './cartRecord';

const cartTrustmarker = record({
  displayText: text,
  icon: address,
  trustmarkers: list(record({ id: text, image: address, text })),
});
export type ICartTrustmarker = Shaped<typeof cartTrustmarker>;

const nudgeTexts = record({ title: text, subtitle: text, selectionBoxText: text, showSelection: flag });
const talkToDoctorCallout = record({ selected: nudgeTexts, unselected: nudgeTexts });
export type ITalkToDoctorCallout = Shaped<typeof talkToDoctorCallout>;

export const cartRecommendations = record({
  cartTrustmarker: orElse(cartTrustmarker, {}),
  talkToDoctorCallout: orElse(talkToDoctorCallout, {}),
});
type ICartRecommendations = Shaped<typeof cartRecommendations>;

const NONE: ICartRecommendations = { cartTrustmarker: {}, talkToDoctorCallout: {} };

/** The cart does without them when they can't be had. */
const fetchRecommendations = (): Promise<ICartRecommendations> =>
  fetchResource(API_URL.RECOMMENDED_CART).then(
    ({ data }) => cartRecommendations(data) ?? NONE,
    () => NONE,
  );

interface IRecommendedCartInput {
  rxStatus?: CartRecord['rxStatus'];
  applyDiscountState?: { coupon?: { value?: string } };
  cartTotalItemCount?: number;
}

/** The trust markers at the foot of the cart, and its offer to talk to a doctor. */
export function useRecommendedCart({ rxStatus = {}, applyDiscountState, cartTotalItemCount }: IRecommendedCartInput) {
  const isLoggedIn = useRawUserStore(({ user }) => user.isLoggedIn);
  const { data, isFetching, refetch } = useQuery({
    queryKey: ['cart-recommendations', isLoggedIn, cartTotalItemCount],
    queryFn: fetchRecommendations,
    enabled: cartTotalItemCount !== 0,
    placeholderData: keepPreviousData,
    staleTime: 0,
    gcTime: 0,
  });

  const [nudge, { setInitialNudgeSelection, setNudgeSelection, removeNudgeSelection }] =
    useCartTalkToDoctorNudgeSelection(applyDiscountState);
  // A cart that needs a doctor has a consultation of its own, which takes the place of the offer.
  const isOfferVoid = needsDoctor(rxStatus);
  const settleChoice = useEffectEvent((isVoid: boolean) =>
    isVoid ? removeNudgeSelection(CLEAR) : setInitialNudgeSelection(),
  );
  useEffect(() => void settleChoice(isOfferVoid), [isOfferVoid]);

  async function getCartRecommendations(): Promise<void> {
    await refetch();
  }

  return [
    { ...nudge, cartRecommendations: data ?? NONE, isCartRecommendationsLoading: isFetching },
    { getCartRecommendations, setNudgeSelection, removeNudgeSelection },
  ] as const;
}
