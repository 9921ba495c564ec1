import { ChosenSlot } from '@/shared/appointments/ChosenSlot';
import type { IConsultCallout } from '@/shared/appointments/ConsultCallout';
import { ConsultCard } from '@/shared/appointments/ConsultCard';
import type { BookSlotsData } from '@/stores/cart';

export interface IPseudoRxAppointmentCardProps {
  state?: {
    title?: string;
    /** In place of `title` once a slot is chosen. */
    selectedTitle?: string;
    /** The customer has chosen a slot. */
    optInForConsult?: boolean;
    bookSlotsData?: BookSlotsData;
    bookButtonLabel?: string;
    cancelButtonLabel?: string;
    /** In place of the time of a call right away. */
    iaLabel?: string;
    callout?: IConsultCallout;
  };
  actions?: {
    onBookNowClick?: () => void;
    onCancelClick?: () => void;
    onAppointmentCardClick?: (pressed: { buttonLabel: string }) => void;
  };
}

/** The free consultation that comes with an order which needs no prescription. */
export function PseudoRxAppointmentCard({ state = {}, actions = {} }: IPseudoRxAppointmentCardProps) {
  const {
    title = 'You have unlocked <b>FREE</b> Doctor Consultation with this order',
    selectedTitle = '',
    optInForConsult = false,
    bookButtonLabel = 'Book Now',
    cancelButtonLabel = 'Cancel',
    iaLabel = 'Call right away',
    callout = {},
  } = state;
  const buttonLabel = optInForConsult ? cancelButtonLabel : bookButtonLabel;

  function onPress(): void {
    if (optInForConsult) actions.onCancelClick?.();
    else actions.onBookNowClick?.();
    actions.onAppointmentCardClick?.({ buttonLabel });
  }

  return (
    <ConsultCard
      title={optInForConsult ? selectedTitle : title}
      buttonLabel={buttonLabel}
      callout={callout}
      onPress={onPress}
    >
      {optInForConsult && <ChosenSlot bookSlotsData={state.bookSlotsData} iaLabel={iaLabel} />}
    </ConsultCard>
  );
}
