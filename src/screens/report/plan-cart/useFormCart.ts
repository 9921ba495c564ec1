import { useFocusEffect } from '@react-navigation/native';
import { isEmptyObject } from 'es-toolkit';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';

import { multiAddAtc, readTotalAmount, useCartContext, useCartStore } from '@/stores/cart';
import { fetchWalletPoints } from '@/stores/wallet';

import { describeProduct, getAnalyticsData, holds, linesOf, missingFrom } from './planLines';
import { useFormCartTracking } from './useFormCartTracking';
import { usePlanCart } from './usePlanCart';

const source = 'Form Cart';

const linesNow = () => linesOf(useCartStore.getState().cart);

export interface IFormPlan {
  /** Quantities by URL key. */
  productsToAdd: Readonly<Record<string, unknown>>;
  doctor?: boolean;
  analyticsData: object;
  addressParams?: object;
}

/** The plan that an assessment has recommended, as a cart. */
export function useFormCart({ productsToAdd, doctor, analyticsData, addressParams }: IFormPlan) {
  const tracking = useFormCartTracking();
  const { state: plan, actions } = usePlanCart({
    source,
    addressParams,
    async fill() {
      const products = missingFrom(linesNow(), productsToAdd);
      if (isEmptyObject(products) || (await multiAddAtc({ products, doctor, source }))) return true;
      // One refused product doesn't shut the customer out, but a cart with nothing of the plan isn't their plan.
      return Object.keys(productsToAdd).some((key) => holds(linesNow(), key));
    },
    onRemoved: (product) => tracking.onFormPlanProductRemoved(describeProduct(product)),
    onAdded: (product) => tracking.onFormPlanATC(describeProduct(product)),
    onProceed() {
      const { cart } = useCartStore.getState();
      tracking.onFormPlanPlaceOrderClicked({ ...getAnalyticsData(linesOf(cart)), orderValue: readTotalAmount(cart) });
    },
  });
  const { checkPrescriptionData: check, consultation, isLoggedIn, walletInfoBanner } = plan;

  useFocusEffect(
    useCallback(() => {
      if (isLoggedIn) void fetchWalletPoints();
    }, [isLoggedIn]),
  );

  const isReported = useRef(false);
  const reportView = useEffectEvent(() => {
    const lines = getAnalyticsData(plan.products);
    tracking.onFormPlanViewed({ ...analyticsData, productIds: lines?.productId, productNames: lines?.productName });
  });
  const isShown = !plan.isCartLoading && !plan.hasFailed;
  useEffect(() => {
    if (!isShown || isReported.current) return;
    isReported.current = true;
    reportView();
  }, [isShown]);

  const cardActions = {
    ...consultation.card.actions,
    onAppointmentCardShown: ({ cardType }: { cardType: string }) =>
      tracking.onFormPlanAppointmentCardShown({
        type: cardType,
        reason: check?.reason,
        iaAvailable: consultation.facts.iaAvailable,
        category: plan.rxStatus.rxCategories?.[0],
      }),
    onAppointmentCardClick() {
      if (check?.cardType?.startsWith('VIEW_PRESCRIPTION')) tracking.onFormPlanPrescriptionViewed({});
    },
  };

  const state = {
    ...plan,
    cartContext: useCartContext(),
    appointmentCard: { state: consultation.card.state, actions: cardActions },
    shouldShowWalletInfoBannerTop: plan.walletPoints > 0 && Boolean(walletInfoBanner?.topInfoText),
    topReplacedInfoText: walletInfoBanner?.topInfoText ?? '',
  };
  return [state, actions] as const;
}

export type FormCartState = ReturnType<typeof useFormCart>[0];
export type FormCartActions = ReturnType<typeof useFormCart>[1];
