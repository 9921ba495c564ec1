/*
 * Builds the analytics properties of consultation cards, sections, forms and pop-ups. Each builder
 * is a map from reported name to reader, which `properties` turns into a function of the event
 * data and the data layer. Readers made with `text`, `flag` or `anything` name a field of the
 * event, while `Customer` names `user.repeatUser` in the shared context. The appointment events
 * spread one common block, so a change there reaches five events at once. The map keys are the
 * names that get reported, so renaming one changes the report.
 */
import { anything, context, flag, orElse, properties, text } from '../vocabulary';

// Cards that lead to a consultation

export const processConsultClicked = properties({
  Entrypoint: text('Entrypoint', ''),
  urlKey: orElse(text('urlKey'), undefined),
});
/**
 * The same function under a second name: a property added for one event appears on the other too.
 */
export const processFromLUMOViewed = processConsultClicked;

export const processAppointmentCardShownPayload = properties({
  'Card Type': text('cardType', ''),
  Source: text('source', ''),
});

export const processAppointmentCardClickPayload = properties({
  'Button Label': text('buttonLabel', ''),
  'Reference Number': text('referenceNo'),
  Source: text('source', ''),
});

// Appointment cards of the consultation home

const APPOINTMENT = {
  'Appointment ID': text('appointmentReference', ''),
  'Image Uploaded': anything('imageUploaded', false),
  'Basic Info Submitted': anything('basicDetailsUpdated', false),
  Source: text('source', ''),
  Type: text('appointmentType', ''),
  Mode: text('mode', ''),
};

/**
 * Both this event and the next report `type` as the consult state, whereas the `Type` inside the
 * shared block comes from `appointmentType`.
 */
export const processCommsConsultStateCard = properties({
  'User Consult State': text('type', ''),
  ...APPOINTMENT,
});

export const processCommsConsultCardCTAClicked = properties({
  'User Consult State': text('type', ''),
  'Appointment State': text('appointmentState', ''),
  ...APPOINTMENT,
});

export const processCommsEditApptClicked = properties({
  Category: text('categoryTitle', ''),
  ...APPOINTMENT,
});

/**
 * Carries what the CTA event has, plus the category and the `action` taken in the edit dialogue.
 */
export const processCommsEditApptActionClicked = properties({
  'User Consult State': text('type', ''),
  'Appointment State': text('appointmentState', ''),
  Category: text('categoryTitle', ''),
  ...APPOINTMENT,
  action: text('action', ''),
});

export const processCommsRescheduleConfirmed = properties({
  'Appointment State': text('appointmentState', ''),
  Category: text('categoryTitle', ''),
  ...APPOINTMENT,
});

// Sections, entry points and pop-ups of the consultation home

const Customer = context('user.repeatUser');

export const processCommsSectionViewed = properties({
  'Future Appointment': anything('futureAppointment'),
  'Pending Appointment': anything('pendingAppointment'),
  'Rx Exists': flag('rxExists', false),
  Customer,
  'State Viewed': text('stateViewed', ''),
});

export const processCommsDaClicked = properties({
  isLoggedIn: () => '',
  Customer,
  'Entry point': text('entryPoint', ''),
  'State Viewed': text('stateViewed', ''),
  disabled: flag('disabled'),
});

/**
 * Unlike the two click events around it, this one sends no `isLoggedIn`.
 */
export const processCommsFormClicked = properties({
  Customer,
  'Entry point': text('entryPoint'),
  'State Viewed': text('stateViewed', ''),
  disabled: flag('disabled'),
});

export const processCommsConsultTrackerClicked = properties({
  isLoggedIn: () => '',
  Customer,
  'Entry point': text('entryPoint'),
  'State Viewed': text('stateViewed', ''),
  disabled: flag('disabled'),
});
/**
 * Shares the tracker's function, so the two clicks differ only by event name.
 */
export const processCommsPastPrescriptionsClicked = processCommsConsultTrackerClicked;

export const processCommsPopUpViewed = properties({
  isLoggedIn: () => '',
  'Pop up Type': text('type'),
  Customer,
  'State Viewed': text('stateViewed'),
});

export const processCommsPopUpCTAClicked = properties({
  'Pop up Type': text('type'),
  Customer,
  'State Viewed': text('stateViewed'),
});

/**
 * Of the three pop-up events, only closing gives `stateViewed` a blank fallback.
 */
export const processCommsPopUpClosed = properties({
  'Pop up Type': text('type'),
  Customer,
  'State Viewed': text('stateViewed', ''),
});
