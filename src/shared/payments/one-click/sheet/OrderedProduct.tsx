import { useEffect } from 'react';

import { GenericAppointmentBottomSheet } from '@/shared/appointments/GenericAppointmentBottomSheet';
import { useIsOrderBeingPaid } from '@/shared/payments/engine';
import type { IPDPConfig } from '@/stores/app-utilities';
import { CART, type NormalizedSlots, useGenericAppointmentBottomSheet } from '@/stores/appointments';
import { CART_CONSULT_TEXTS, resetSlotsData, useCartContext } from '@/stores/cart';

import type { IOrderSummary, IPrescriptionCheck } from '../shapes';
import { BuyNowAppointmentCard } from './BuyNowAppointmentCard';

export interface IConsultationProps {
  isRx: boolean;
  checkPrescriptionData?: IPrescriptionCheck;
  transformedSlots?: NormalizedSlots;
  rxCategories?: readonly string[];
  isCheckingPrescription?: boolean;
  /** Asks for the slots, too. */
  checkPrescriptionAgain?: () => void;
}

interface IOrderedProductProps extends IConsultationProps {
  productData: IOrderSummary['product'];
  texts: IPDPConfig['buyNowAppointmentCardData'];
}

/** The product's card, and the sheet that its pen opens to pick a slot for the order. */
export function OrderedProduct(props: IOrderedProductProps) {
  const { productData, texts, isRx, checkPrescriptionData, transformedSlots, rxCategories } = props;
  const { appointmentDetails, ...check } = checkPrescriptionData ?? {};
  const { state, actions } = useCartContext();
  const { slot, date, immediate } = state.bookSlotsData;
  // The order then books no call of its own.
  const isSlotVoid = Boolean(check.prescriptionAvailable || check.scheduledAppointAvailable);
  useEffect(() => {
    if (isSlotVoid) resetSlotsData();
  }, [isSlotVoid]);

  const [bookAppointmentModalState, bookAppointmentModalActions] = useGenericAppointmentBottomSheet({
    fromScreen: CART,
    slotsFromExternalSource: transformedSlots,
    refreshExternalSource: props.checkPrescriptionAgain,
    rxCategories: rxCategories ?? CART_CONSULT_TEXTS.DEFAULT_CATEGORY,
    setBookSlotsData: actions.setBookSlotsData,
  });
  return (
    <>
      <BuyNowAppointmentCard
        {...texts}
        {...check}
        productImage={productData?.productImage}
        productName={productData?.name}
        isRx={isRx}
        appointmentTime={[slot || appointmentDetails?.time, date || appointmentDetails?.date]
          .filter(Boolean)
          .join(' on ')}
        isBookSlotDataAvailable={Boolean(slot && date)}
        immediate={immediate}
        isBusy={useIsOrderBeingPaid()}
        onEditClick={bookAppointmentModalActions.onToggleBottomSheet}
      />
      <GenericAppointmentBottomSheet
        state={{
          ...bookAppointmentModalState,
          isGetSlotsInProgress: props.isCheckingPrescription,
          isIaAvailable: Boolean(check.iaAvailable),
        }}
        actions={bookAppointmentModalActions}
      />
    </>
  );
}
