import {
  address,
  anyRecord,
  color,
  filledText,
  flag,
  list,
  openRecord,
  orElse,
  record,
  type Shaped,
  text,
} from '@/core/shape';

/** The types of the cards that tell where a customer's consultation stands. */
export const APPOINTMENT_DETAILS_CONSTANTS = {
  VIEW_PRESCRIPTION: 'VIEW_PRESCRIPTION',
  VIEW_FORM: 'VIEW_FORM',
  RESCHEDULE: 'RESCHEDULE',
  IMAGE_UPLOAD: 'IMAGE_UPLOAD',
  IMAGE_UPLOAD_COMPLETED: 'IMAGE_UPLOAD_COMPLETED',
  APPOINTMENT_BASIC_DETAILS: 'APPOINTMENT_BASIC_DETAILS',
  UPCOMING_APPOINTMENT: 'UPCOMING_APPOINTMENT',
} as const;

export const ctaLink = openRecord({
  action: text,
  data: openRecord({ appNavigationData: anyRecord }),
  /** Of a "RESCHEDULE" card; absent counts as true. */
  openModal: flag,
});
export type CtaLink = Shaped<typeof ctaLink>;

const appointmentCardDetails = record({
  appointmentId: text,
  scheduleToken: text,
  /** The card's heading; it may hold markup. */
  appointmentReference: text,
  appointmentTime: text,
  appointmentDate: text,
  extraText: text,
  /** Otherwise an order is waiting for it. */
  isFuture: flag,
  categoryTitle: text,
  imageUploaded: flag,
  basicDetailsUpdated: flag,
  source: text,
  appointmentType: text,
  mode: text,
  showCancel: flag,
  edit: flag,
  rxCategories: list(filledText),

  // Of a prescription or a form.
  image: address,
  prescriptionText: text,
  diagnosisText: text,
  diagnosis: text,
});
export type AppointmentCardDetails = Shaped<typeof appointmentCardDetails>;

const cta = record({ text, link: ctaLink });

export const actionCardData = record({
  type: orElse(text, ''),
  cta: record({
    ...cta.fields,
    ctaSubText: text,
    warningText: text,
    warningIcon: address,
    warningTextColor: color,
    borderColor: color,
    edit: flag,
    showAudioCallIcon: flag,
  }),
  otherCta: cta,
  details: appointmentCardDetails,
  isCardInList: flag,
});
export type ActionCardData = Shaped<typeof actionCardData>;
