/*
 * Collects appointment cards, the booking sheet and prescription views as gallery samples, fed
 * from the constants at the top. Samples that must change on a press hold local state; handlers
 * with nothing to change show a toast. The booking sheet differs: a store hook supplies its state
 * and actions, and the sample overlays a few values before handing them to the sheet.
 */
import { useState } from 'react';

import { iconUrl, imageUrl } from '@/config/origins';
import { toast } from '@/core/toast';
import Button from '@/lumo/src/components/common/Button';
import { AppointmentScheduledCard } from '@/shared/appointments/AppointmentScheduledCard';
import { BookAppointmentCard } from '@/shared/appointments/BookAppointmentCard';
import { BookAppointmentCardCart } from '@/shared/appointments/BookAppointmentCardCart';
import { BookAppointmentCardNowPDP } from '@/shared/appointments/BookAppointmentCardNowPDP';
import { GenericAppointmentBottomSheet, uiConfigData } from '@/shared/appointments/GenericAppointmentBottomSheet';
import { PayOnlineCard } from '@/shared/appointments/PayOnlineCard';
import { PrescriptionPreview } from '@/shared/appointments/PrescriptionPreview';
import { PseudoRxAppointmentCard } from '@/shared/appointments/PseudoRxAppointmentCard';
import { ViewPrescription } from '@/shared/appointments/ViewPrescription';
import { CART, useGenericAppointmentBottomSheet } from '@/stores/appointments';

import type { IChapter } from '../../types';

/**
 * Takes the message now and shows it later, so it can be written inline as a prop without firing
 * during render.
 */
const say = (what: string) => () => toast('success', what);

/**
 * Uses the label as both id and data, so labels within one call must differ.
 */
const chips = (...labels: string[]) => labels.map((data) => ({ id: data, data }));
/**
 * Keys are half-hour ranges and their chips are ten-minute slots inside them. The morning range is
 * complete with three chips, while the evening one has just its last slot, 05:20 PM to 05:30 PM.
 */
const TIMES = {
  '10:00 AM-10:30 AM': chips('10:00 AM-10:10 AM', '10:10 AM-10:20 AM', '10:20 AM-10:30 AM'),
  '05:00 PM-05:30 PM': chips('05:20 PM-05:30 PM'),
};
/**
 * Both days point at the same TIMES object, so code that changed one day's slots in place would
 * change the other's too.
 */
const SLOTS = { 'Monday, 05 January 26': TIMES, 'Tuesday, 06 January 26': TIMES };
/**
 * Laid over the sheet's own texts for both the immediate and the scheduled mode, so the two show
 * the same heading.
 */
const HEADING = { sheetTitle: 'Confirm your diagnosis', sheetSubtitle: 'Free for you' };
const CALLOUT = { icon: iconUrl('prescription'), text: 'Your order ships after the call' };

/**
 * Shared by the choice card and the instant card, as are the languages below; an edit shows up in
 * both samples.
 */
const CALLS = [
  { id: 'audio', text: 'Audio' },
  { id: 'video', text: 'Video' },
];
/**
 * Ids are the lower-cased names, so 'Hindi' gets the id 'hindi'.
 */
const LANGUAGES = ['English', 'Hindi', 'Tamil', 'Bengali'].map((text) => ({ id: text.toLowerCase(), text }));

/**
 * Feeds both prescription views, one receiving it whole and the other having its top-level keys
 * spread into its state, so renaming diagnosis, doctor or prescription affects both. The second
 * medicine has an empty frequency, which shows a row without dosage text.
 */
const PRESCRIPTION = {
  diagnosis: 'Early pattern hair loss',
  doctor: { name: 'Dr. Ananya Rao', qualification: 'MBBS, MD' },
  prescription: {
    registrationNumber: 'KMC 84217',
    referenceNo: 'RX1048170',
    patientName: 'Isha Kapoor',
    patientAge: '31',
    patientGender: 'F',
    appointmentTime: '12 November 2026, 10:30 AM',
    symptoms: 'Six months of hair fall',
    medicines: [
      { product_name: 'Minoxidil 5% Solution', frequency: 'Once a day, in the evening' },
      { product_name: 'Biotin Gummies', frequency: '' },
    ],
    generalInstructions: { lifestyle: 'Sleep seven hours.', suggestDiagnostics: 'Ferritin, vitamin D' },
    nextAppointment: 30,
  },
};

/** In the cart's mode, so that nothing is booked. */
function Sheet() {
  // The hook owns the sheet's state and actions; slots are passed in from the constants, and the
  // chosen slot comes back through the callback.
  const [state, actions] = useGenericAppointmentBottomSheet({
    fromScreen: CART,
    slotsFromExternalSource: SLOTS,
    // An immediate booking reads 'Right away'; otherwise the text joins date and slot, such as
    // 'Monday, 05 January 26 10:00 AM-10:10 AM'.
    setBookSlotsData: ({ immediate, date, slot }) => toast('success', immediate ? 'Right away' : `${date} ${slot}`),
  });
  // HEADING is spread last so that its title and subtitle win over the defaults. New objects are
  // built at both levels, which leaves the shared uiConfigData untouched.
  const uiConfig = { ia: { ...uiConfigData.ia, ...HEADING }, schedule: { ...uiConfigData.schedule, ...HEADING } };
  // Spread after the hook's state, so these two flags replace whatever the hook set. Swapping the
  // order of the spreads would let the hook's values win again.
  const asOutsideTheCart = { showSaveChangesButton: false, showBookConsultationCta: true };
  return (
    <>
      <Button onPress={actions.onToggleBottomSheet}>Open the booking sheet</Button>
      <GenericAppointmentBottomSheet
        state={{ ...state, ...asOutsideTheCart, uiConfig, isIaAvailable: true }}
        actions={actions}
      />
    </>
  );
}

/**
 * Swiping to the end is reported through onBookAppointment, which here just shows a toast.
 */
const SwipeCard = () => (
  <BookAppointmentCardNowPDP
    label="Free consultation"
    title="Is it right for you? Ask a doctor"
    subtext="Ten minutes on the phone, in your language."
    bannerImage={imageUrl('doctor')}
    CTALabel="Swipe to book"
    actions={{ onBookAppointment: say('Swiped') }}
  />
);

/**
 * Two sections of different length, two call types and four languages, share one item shape of id
 * and text. No handler is passed, so the sample does not learn what was picked.
 */
const ChoiceCard = () => (
  <BookAppointmentCard
    data={{
      consultation_title: 'Your free consultation',
      availability: 'Doctors are in until 8 PM',
      title: 'How shall we call you?',
      sections: [
        { title: 'Kind of call', items: CALLS },
        { title: 'Language', items: LANGUAGES },
      ],
      subtitle: 'It takes ten minutes',
      subtext: 'What you tell the doctor stays private.',
    }}
  />
);

/**
 * The card is controlled: the picked details live here and go back in with their setter, starting
 * as an empty object, meaning nothing has been chosen.
 */
function InstantCard() {
  const [details, setDetails] = useState({});
  // Flipped on each schedule press and read back through the data prop, so a second press returns
  // to the first view.
  const [isScheduleAppointment, setIsScheduling] = useState(false);
  return (
    <BookAppointmentCardCart
      data={{
        title: 'A doctor is free now',
        subTitle: 'Get a call in a few minutes.',
        isScheduleAppointment,
        scheduleApppointment: 'Schedule an appointment',
        consultationCard: {
          title: 'How shall we call you?',
          call: 'Kind of call',
          typesOfCall: CALLS,
          language: 'Language',
          languages: LANGUAGES,
        },
        notFree: 'Not free right now?',
        noteText1: 'The consultation costs nothing.',
      }}
      appointmentDetails={details}
      setAppointmentDetails={setDetails}
      onScheduleAppointment={() => setIsScheduling(!isScheduleAppointment)}
    />
  );
}

const ScheduledCard = () => (
  <AppointmentScheduledCard
    title="Your appointment"
    editIcon={iconUrl('edit')}
    labelTypeLeft="Date"
    labelLeft="Monday, 05 January"
    labelTypeRight="Time"
    labelRight="10:00 AM"
    subtitle="Dr. Ananya Rao will call you"
    buttonLabel="Not free then?"
    buttonCta="Book another slot"
    actions={{ onEdit: say('Edit'), onButtonClick: say('Another slot') }}
  />
);

const UnlockedCard = () => (
  <PayOnlineCard
    help
    subtitle="Talk to a doctor about your order."
    image={imageUrl('doctor')}
    actions={{ onButtonClick: say('Book') }}
  />
);

/**
 * Book and cancel do nothing but set the flag to true and false, which lets the card move between
 * its two states and back.
 */
function FreeConsultation() {
  const [optInForConsult, setOptIn] = useState(false);
  // The slot stays the same whether or not the user has opted in, so it is the flag alone that
  // changes what the card is told.
  const bookSlotsData = { date: 'Monday, 05 January 26', slot: '10:00 AM-10:10 AM', language: 'Hindi' };
  return (
    <PseudoRxAppointmentCard
      state={{ optInForConsult, bookSlotsData, selectedTitle: 'Your <b>FREE</b> consultation', callout: CALLOUT }}
      actions={{ onBookNowClick: () => setOptIn(true), onCancelClick: () => setOptIn(false) }}
    />
  );
}

/**
 * Puts the two entry points side by side: the card that wraps a prescription, and the preview on
 * its own with pricing and an item count. The preview stays mounted, and showModal tells it when
 * to appear.
 */
function Prescriptions() {
  const [showModal, setShowModal] = useState(false);
  const pricing = { actualPrice: 899, discountedPrice: 749 };
  return (
    <>
      <ViewPrescription
        state={{
          callout: CALLOUT,
          prescriptionData: PRESCRIPTION,
          prescriptionPreviewConfig: { rxSymbolImage: iconUrl('prescription'), crossButtonImage: iconUrl('close') },
        }}
        actions={{ onDownloadClick: say('Download') }}
      />
      <Button onPress={() => setShowModal(true)}>Preview with the cart’s footer</Button>
      <PrescriptionPreview
        state={{ ...PRESCRIPTION, showModal, pricing, cartTotalItemCount: 2 }}
        actions={{
          // The one callback that lowers the flag. Download and place order show their toasts and
          // leave showModal as it is.
          onClosePreviewClicked: () => setShowModal(false),
          onDownloadPrescriptionClicked: say('Download'),
          onPlaceOrderClicked: say('Place Order'),
        }}
      />
    </>
  );
}

export const booking: IChapter = {
  title: 'Booking',
  samples: [
    { title: 'GenericAppointmentBottomSheet', Component: Sheet },
    { title: 'BookAppointmentCardNowPDP, SwipeRail', Component: SwipeCard },
    { title: 'BookAppointmentCard', Component: ChoiceCard },
    { title: 'BookAppointmentCardCart', Component: InstantCard },
    { title: 'AppointmentScheduledCard', Component: ScheduledCard },
    { title: 'PayOnlineCard', Component: UnlockedCard },
    { title: 'PseudoRxAppointmentCard', Component: FreeConsultation },
    { title: 'ViewPrescription, PrescriptionPreview', Component: Prescriptions },
  ],
};
