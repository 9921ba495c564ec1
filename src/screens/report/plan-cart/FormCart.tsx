import { anyRecord, flag, record } from '@/core/shape';
import ImageBanner from '@/lumo/src/components/common/ImageBanner';
import { useLocalisationContext } from '@/lumo/src/localisation';
import type { IScreenProps } from '@/navigation/routeTable';
import { GenericAppointmentBottomSheet } from '@/shared/appointments/GenericAppointmentBottomSheet';
import { CartAppointmentCardWrapper } from '@/shared/cart/CartAppointmentCardWrapper';
import { PaymentSummaryV2 } from '@/shared/checkout/PaymentSummaryV2';
import { WalletInfoBanner } from '@/shared/wallet/WalletInfoBanner';

import { PlanAddress, PlanCompliance, PlanCoupons, PlanHeading, PlanPage, PlanProducts } from './PlanPage';
import { type IFormPlan, useFormCart } from './useFormCart';

export const routeParams = record({
  products: anyRecord,
  doctor: flag,
  analyticsData: anyRecord,
  addressParams: anyRecord,
});

/** Where the customer buys the plan of an assessment. Another plan starts it afresh. */
export function FormCart({ route }: IScreenProps) {
  const { products = {}, analyticsData = {}, ...others } = routeParams(route.params) ?? {};
  return <FormPlan key={JSON.stringify(products)} productsToAdd={products} analyticsData={analyticsData} {...others} />;
}

function FormPlan(props: IFormPlan) {
  const [state, actions] = useFormCart(props);
  const { CART_TREATMENT_PLAN } = useLocalisationContext();
  const plan = { state, actions };
  const { reasonsToBuy } = state.staticPrescriptionData;
  const { sheet } = state.consultation;
  return (
    <>
      <PlanPage {...plan}>
        <CartAppointmentCardWrapper {...state.appointmentCard} />
        <PlanAddress {...plan} />
        {state.shouldShowWalletInfoBannerTop && (
          <WalletInfoBanner
            isShownInFormCart
            image={state.walletInfoBanner?.image}
            infoText={state.topReplacedInfoText}
          />
        )}
        <PlanCoupons {...plan} />
        <PlanHeading>{CART_TREATMENT_PLAN}</PlanHeading>
        <PlanCompliance {...plan} />
        <PlanProducts {...plan} />
        {reasonsToBuy && <ImageBanner rxCart bannerData={reasonsToBuy} />}
        {state.billingSummary && <PaymentSummaryV2 state={state.billingSummary} isBillingSummary />}
      </PlanPage>
      {sheet.state.isBottomSheetVisible && <GenericAppointmentBottomSheet {...sheet} />}
    </>
  );
}
