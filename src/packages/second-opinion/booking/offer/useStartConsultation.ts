/*
 * Fetches the offer for a doctor and patient whenever the screen gains focus, and turns a press
 * into the offer's action. A refusal by the back end takes the customer away from the sheet, by
 * its own action or by going back. The selection, the marker's animation and the guard against
 * double presses live here too.
 */
import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Platform } from 'react-native';

import { logError } from '@/core/errors/logError';
import { readFailure } from '@/core/http';
import { toast } from '@/core/toast';
import { useUserPreferenceStore } from '@/core/userPreferences';

import { getPaymentOptions, type IPaymentOptions, readOfferRefusal } from '../../shell/data/booking';
import { SO_STRINGS } from '../../shell/strings';
import { GO_BACK_CTA, useActionsWhileFocused } from '../../shell/useActions';
import type { IBookingParams } from '../bookingParams';

type IRefusal = ReturnType<typeof readOfferRefusal>;

/** How far the popular marker rises above its card. */
export const MARKER_RISE = 20;

function useOffer({ doctorId, patientId, source }: IBookingParams) {
  const { genericCtaHandler } = useActionsWhileFocused();
  const [offer, setOffer] = useState<IPaymentOptions | null>(null);
  const [refusal, setRefusal] = useState<IRefusal>();

  // Reads the newest parameters and preferences when called, without making them reasons to ask
  // again.
  const ask = useEffectEvent(() => {
    const { language = '', category = '' } = useUserPreferenceStore.getState().userPreference.so ?? {};
    return getPaymentOptions({ doctorId, patientId, language, category, source });
  });
  // On each return too: the customer may come from topping up the wallet.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return undefined;
    // An answer that comes after the screen lost focus is ignored, so it can't replace a newer
    // one.
    let isLatest = true;
    ask().then(
      ({ data }) => isLatest && setOffer(data),
      (error: unknown) => {
        logError(error);
        if (isLatest && !readFailure(error).hasCustomerLeft) setRefusal(readOfferRefusal(error));
      },
    );
    // Prices stay visible while they are asked for again. A wallet offer is cleared, as its amount
    // may be out of date on return.
    return () => {
      isLatest = false;
      setOffer((shown) => (shown?.type === 'priceOptions' ? shown : null));
    };
  }, [isFocused]);

  // An action that opens a screen above the sheet leaves it with nothing to offer on the way back.
  const hasLeft = useRef(false);
  // The first refusal runs its action if it has one. On return to the sheet the same refusal leads
  // back instead, or the customer would be sent to that screen over and over.
  const leave = useEffectEvent(({ actionData, message }: IRefusal) => {
    if (!actionData) toast('warning', message ?? SO_STRINGS.doctorIsNotAvailableAtTheMoment);
    genericCtaHandler((!hasLeft.current && actionData) || GO_BACK_CTA);
    hasLeft.current = true;
  });
  useEffect(() => {
    if (refusal && isFocused) leave(refusal);
  }, [refusal, isFocused]);

  return offer;
}

/** For one doctor and one patient: its view is mounted anew for others. */
export function useStartConsultation(params: IBookingParams) {
  const { genericCtaHandler } = useActionsWhileFocused();
  const startConsultationData = useOffer(params);
  const [chosen, setChosen] = useState<number>();
  const [popularAnim] = useState(() => new Animated.Value(0));

  const hasPrices = startConsultationData?.type === 'priceOptions';
  const options = (hasPrices && startConsultationData.priceOptions?.options) || [];
  // Without a choice or a default this is -1: no card is selected, and a press finds no action.
  // `??` lets a chosen index of 0 stand.
  const index = chosen ?? options.findIndex((option) => option.default);

  // Depends on whether there are prices, not on the offer itself, so a refreshed price offer
  // doesn't restart the rise.
  useEffect(() => {
    if (!hasPrices) return undefined;
    const useNativeDriver = Platform.OS !== 'web';
    const rise = Animated.timing(popularAnim, { toValue: -MARKER_RISE, duration: 500, useNativeDriver });
    rise.start();
    return () => rise.stop();
  }, [hasPrices, popularAnim]);

  // A second press would book, and charge, a second time.
  const wasPressed = useRef(false);
  // Coming back to the sheet makes the button work again.
  useFocusEffect(
    useCallback(() => {
      wasPressed.current = false;
    }, []),
  );

  return {
    startConsultationData,
    selectedPriceOption: index < 0 ? null : index,
    popularAnim,
    onSelectOption: (position: number) => () => setChosen(position),
    // A ref changes at once, so a second press is stopped even before the next render. It is set
    // only when there is an action to run.
    onCtaPress: (): void => {
      const cta = hasPrices ? options[index]?.action : startConsultationData?.walletOptions?.cta;
      if (!cta || wasPressed.current) return;
      wasPressed.current = true;
      genericCtaHandler(cta, params.source);
    },
    onBack: () => genericCtaHandler(GO_BACK_CTA),
  };
}
