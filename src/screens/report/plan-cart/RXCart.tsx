import { View } from 'react-native';

import { SCREENS } from '@/core/navigation/screenNames';
import { anyRecord, record, text } from '@/core/shape';
import CartAppShell from '@/lumo/src/components/common/CartAppShell';
import ImageBanner from '@/lumo/src/components/common/ImageBanner';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useLocalisationContext } from '@/lumo/src/localisation';
import { useExit } from '@/navigation/hooks';
import type { IScreenProps } from '@/navigation/routeTable';
import { PrescriptionPreview } from '@/shared/appointments/PrescriptionPreview';
import { PaymentSummaryV2 } from '@/shared/checkout/PaymentSummaryV2';
import { useGuestLogin } from '@/shared/onboarding/useGuestLogin';
import DoctorPrescriptionCard from '@/widgets/common/DoctorPrescriptionCard';

import { useVisitor } from '../useVisitor';
import { CrossSell } from './CrossSell';
import { PlanAddress, PlanCompliance, PlanCoupons, PlanHeading, PlanPage, PlanProducts } from './PlanPage';
import { PrescriptionFailure } from './PrescriptionFailure';
import { NOT_THE_PATIENT, usePrescription } from './prescriptionRequest';
import { rxCartAccess } from './rxCartAccess';
import { generateStyles } from './styles';
import { type IRxVisit, useRXCart } from './useRXCart';

export const routeParams = record({
  scheduleToken: text,
  fromScreen: text,
  appointmentID: text,
  source: text,
  addressParams: anyRecord,
});

const loginParams = { signUpNavigationRoute: SCREENS.RX_CART, loginNavigationRoute: SCREENS.RX_CART };

/** The cart of a doctor's prescription, for its patient alone. Another prescription starts it afresh. */
export function RXCart({ route }: IScreenProps) {
  const {
    scheduleToken = '',
    fromScreen = '',
    appointmentID = '',
    source = '',
    addressParams,
  } = routeParams(route.params) ?? {};
  const visitor = useVisitor();
  useGuestLogin({ loginParams });
  const { lookup, lookAgain } = usePrescription(scheduleToken, { isAsking: visitor.isLoggedIn });
  const access = rxCartAccess(visitor, scheduleToken, lookup);
  useExit(access === 'refuse' ? { route: SCREENS.CART, warning: NOT_THE_PATIENT } : undefined);

  if (access === 'fail') return <PrescriptionFailure onRetry={lookAgain} />;
  if (access !== 'show') return <CartAppShell />;
  return (
    <PrescribedPlan
      key={[scheduleToken, fromScreen, appointmentID].join()}
      prescriptionData={typeof lookup === 'string' ? undefined : lookup}
      {...{ fromScreen, appointmentID, source, addressParams }}
    />
  );
}

function PrescribedPlan(visit: IRxVisit) {
  const { prescriptionData } = visit;
  const styles = useThemedStyleSheet(generateStyles);
  const { CART_TREATMENT_PLAN } = useLocalisationContext();
  const plan = useRXCart(visit);
  const { state, actions } = plan;
  const { staticPrescriptionData: texts, pricing, cartTotalItemCount } = state;
  return (
    <>
      <PlanPage {...plan}>
        <PlanAddress {...plan} />
        {prescriptionData && (
          <View style={styles.doctor}>
            <DoctorPrescriptionCard
              state={{ ...prescriptionData.doctor, ...prescriptionData } as object}
              actions={{ onViewPrescriptionClick: actions.onOpenPrescriptionDetailsBottomSheet }}
            />
          </View>
        )}
        <PlanCoupons {...plan} />
        <PlanCompliance {...plan} />
        <PlanHeading>{CART_TREATMENT_PLAN}</PlanHeading>
        <PlanProducts {...plan} />
        {texts.showCrossUpShell && <CrossSell {...plan} />}
        {texts.reasonsToBuy && <ImageBanner rxCart bannerData={texts.reasonsToBuy} />}
        {state.billingSummary && <PaymentSummaryV2 state={state.billingSummary} />}
      </PlanPage>
      {state.openPrescriptionPDF && (
        <PrescriptionPreview
          state={{
            ...prescriptionData,
            ...texts.prescriptionPreview,
            showModal: true,
            showCartFooter: cartTotalItemCount > 0,
            pricing,
            cartTotalItemCount,
          }}
          actions={{
            onClosePreviewClicked: actions.onClosePrescription,
            onDownloadPrescriptionClicked: actions.onDownloadPrescription,
            onPlaceOrderClicked: actions.navigateToCheckoutAddress,
          }}
        />
      )}
    </>
  );
}
