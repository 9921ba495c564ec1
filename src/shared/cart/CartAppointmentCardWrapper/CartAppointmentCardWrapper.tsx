/*
 * Picks the card that a cart shows for its type of consultation or prescription, and reports each
 * type to the caller when it appears. The sent card data is read into known fields first, then
 * spread over the chosen card together with the slot or the prescription. While the answer is
 * loading a skeleton stands in, and without a type nothing is drawn.
 */
import isEmpty from 'es-toolkit/compat/isEmpty';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import SkeletonBone from '@/lumo/src/components/common/SkeletonBone';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { PseudoRxAppointmentCard } from '@/shared/appointments/PseudoRxAppointmentCard';
import { ViewPrescription } from '@/shared/appointments/ViewPrescription';
import type { BookSlotsData } from '@/stores/cart';

import { cardData } from './cardData';
import { CartAppointmentCard } from './CartAppointmentCard';
import { CartInstantRxCard } from './CartInstantRxCard';

type SentRecord = Readonly<Record<string, unknown>>;

/**
 * One shape for all the cards. Each takes from it what it needs, so an action may be set that the
 * present card never calls.
 */
export interface ICartAppointmentCardWrapperProps {
  state?: {
    /** Both as the prescription check has answered. */
    cardType?: string;
    cardData?: SentRecord;
    showCartAppointmentCardLoader?: boolean;
    prescriptionData?: SentRecord | null;
    prescriptionPreviewConfig?: SentRecord;
    bookSlotsData?: BookSlotsData;
  };
  actions?: {
    onBookNowClick?: () => void;
    onCancelClick?: () => void;
    onEditIconClick?: () => void;
    onDownloadClick?: () => void;
    onAppointmentCardClick?: (pressed: { buttonLabel: string; referenceNo?: string }) => void;
    onAppointmentCardShown?: (shown: { cardType: string }) => void;
  };
}

function Card({ state = {}, actions }: ICartAppointmentCardWrapperProps) {
  const { cardType, bookSlotsData, prescriptionData, prescriptionPreviewConfig } = state;
  // If the sent data can't be read, the reading of an empty record takes its place. `showEditIcon`
  // is taken out of `texts` so that it reaches just the card that is given it by name.
  const { appointmentDetails: booked, showEditIcon, ...texts } = cardData(state.cardData) ?? cardData({}) ?? {};
  switch (cardType) {
    case 'BOOK_APPOINTMENT':
      // Gets no `showEditIcon`, so the card's own default applies and the slot can be edited.
      return <CartAppointmentCard state={{ ...texts, bookSlotsData }} actions={actions} />;
    case 'APPOINTMENT_AVAILABLE':
      // Shows the booked appointment and not the slot chosen in the cart. The booking calls its
      // time `time` where the card expects `slot`, so '4 PM' is copied over.
      return (
        <CartAppointmentCard
          state={{ ...texts, showEditIcon, bookSlotsData: { ...booked, slot: booked?.time } }}
          actions={actions}
        />
      );
    case 'VIEW_PRESCRIPTION':
    case 'VIEW_PRESCRIPTION_PARTIAL':
      return (
        <ViewPrescription
          state={{ ...texts, prescriptionData: prescriptionData ?? undefined, prescriptionPreviewConfig }}
          actions={actions}
        />
      );
    case 'BOOK_APPOINTMENT_PSEUDO_RX':
      // A slot counts as chosen once it has any field: `{}` and a missing slot both leave
      // `optInForConsult` false.
      return (
        <PseudoRxAppointmentCard
          state={{ ...texts, bookSlotsData, optInForConsult: !isEmpty(bookSlotsData) }}
          actions={actions}
        />
      );
    case 'INSTANT_RX':
      return <CartInstantRxCard state={texts} />;
    default:
      return null;
  }
}

const CartAppointmentCardSkeleton = () => (
  <SkeletonBone width="95%" height={122} style={useThemedStyleSheet(generateStyles).bone} />
);

/** Tells the customer of a cart that needs a doctor where they stand. */
export function CartAppointmentCardWrapper({ state, actions }: ICartAppointmentCardWrapperProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const cardType = state?.cardType;
  // Reads the latest `actions` without being a dependency of the effect. Otherwise a caller that
  // passes a new object on each render would get the same report again and again.
  const reportShown = useEffectEvent((type: string) => actions?.onAppointmentCardShown?.({ cardType: type }));
  // Stands above the early returns, since hooks must run in the same order on every render. That
  // is also why a type is reported while the skeleton still covers it.
  useEffect(() => {
    if (cardType) reportShown(cardType);
  }, [cardType]);

  if (state?.showCartAppointmentCardLoader) return <CartAppointmentCardSkeleton />;
  if (!cardType) return null;
  return (
    <View style={styles.place}>
      <Card state={state} actions={actions} />
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, SIZE } }: ITheme) =>
  StyleSheet.create({
    place: { marginHorizontal: SIZE[2], marginVertical: SIZE[1] },
    bone: { alignSelf: 'center', marginVertical: SIZE[1], borderRadius: BORDER_RADIUS[1] },
  });
