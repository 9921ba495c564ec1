/*
 * Builds the properties of the intake chat, from opening it to uploading an image. Answers given
 * at a step come from the event itself, while choices made earlier are read from the data layer.
 * Later steps thus depend on those choices having been stored there first; otherwise the fallbacks
 * are reported.
 */
import { isPlainObject } from 'es-toolkit';

import type { PropertyBuilder } from '../types';
import { context, properties, text } from '../vocabulary';

// What the customer has chosen in this run, perhaps in an earlier chat.
const chosenCategory = context('commsDaCategory.category', '');
const chosenLanguage = context('commsDaLanguage.language', '');
/**
 * Falls back to 'No', the same word the selection event uses when `iaSelected` is absent.
 */
const instantChoice = context('commsDaInstantSelected.iaSelected', 'No');

const formType = text('formType', '');

export const processCommsDaViewed = properties({
  'Entry Point': text('entrypoint', ''),
  formType,
});

/**
 * The category comes from the event here, because this is the step that chooses it; the later
 * steps read the stored one.
 */
export const processCommsDaCategorySelected = properties({
  Category: text('category', ''),
  'Entry Point': text('commsDaEntryPoint', ''),
  formType,
});

export const processCommsDaQuestion = properties({
  Question: text('question', ''),
  Answer: text('answer', ''),
  Category: chosenCategory,
  formType,
});

export const processCommsDaLanguage = properties({
  Language: text('language', ''),
  category: chosenCategory,
  formType,
});

export const processCommsDaInstantSelected = properties({
  Category: chosenCategory,
  IA: text('iaSelected', 'No'),
  Language: chosenLanguage,
  formType,
});

export const processCommsDaLanguageChanged = properties({
  category: chosenCategory,
  'Changed Language': text('language', ''),
  formType,
});

export const processCommsDaBottomSheetOpen = properties({
  Language: chosenLanguage,
  Category: chosenCategory,
  formType,
});

export const processCommsDaScheduleSubmit = properties({
  Language: chosenLanguage,
  Category: chosenCategory,
  'Slot Selected': text('slot', ''),
  formType,
});

export const processCommsDaImageUploadViewed = properties({
  'Appointment Id': text('appointmentId', ''),
  Category: chosenCategory,
  Language: chosenLanguage,
  Date: text('appointmentDate', ''),
  'Slot Selected': text('slot', ''),
  'IA Booked': instantChoice,
  'Phone Number': text('phone', ''),
  formType,
});

/** The upload doesn't know its appointment: it is the one of the chat. */
export const processCommsDaImageUploadInitiated: PropertyBuilder<{ formType?: string | null }> = (
  { formType },
  dataLayer,
) => {
  const appointment = dataLayer.commsDaAppointment;
  // Spreading false adds nothing, so a missing appointment leaves just the form type. `formType`
  // comes last so that the event's value replaces one stored with the appointment, even when the
  // event's is undefined.
  return processCommsDaImageUploadViewed({ ...(isPlainObject(appointment) && appointment), formType }, dataLayer);
};
/**
 * All three upload steps report the properties of the viewed event.
 */
export const processCommsDaImageUploadSubmitClicked = processCommsDaImageUploadInitiated;
export const processCommsDaImageUploadSuccess = processCommsDaImageUploadInitiated;
