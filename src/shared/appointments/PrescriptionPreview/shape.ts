import {
  address,
  amount,
  anyRecord,
  converted,
  filledText,
  list,
  needed,
  orElse,
  record,
  type Shaped,
  text,
} from '@/core/shape';

const prescriptionFields = record({
  // The doctor
  name: text,
  qualification: text,
  registrationNumber: filledText,
  doctorSign: address,

  patientName: text,
  patientAge: text,
  patientGender: text,
  referenceNo: filledText,
  appointmentTime: filledText,
  symptoms: text,
  diagnosis: text,
  medicines: orElse(list(record({ product_name: needed(filledText), frequency: text })), []),
  generalInstructions: record({
    lifestyle: text,
    specialConsult: text,
    suggestDiagnostics: text,
    suggestProcedure: text,
  }),
  /** In days. */
  nextAppointment: amount,
});

/** The record comes nested as the back end sends it, or flat. */
export const prescription = converted(anyRecord, (fields) =>
  prescriptionFields({ ...anyRecord(fields.prescription), ...fields, ...anyRecord(fields.doctor) }),
);
export type Prescription = Shaped<typeof prescription>;

export const previewConfig = record({
  crossButtonImage: address,
  downloadButtonImage: address,
  rxSymbolImage: address,
  registrationNumberText: orElse(text, 'Registration No: '),
  patientDetailsText: orElse(text, 'Patient Details'),
  referenceNumberText: orElse(text, 'Ref no: '),
  dateTimeText: orElse(text, 'Date & Time: '),
  symptomsText: orElse(text, 'Symptoms'),
  diagnosisText: orElse(text, 'Provisional Diagnosis'),
  medicinesColumnHeading: orElse(text, 'Medicines'),
  directionsColumnHeading: orElse(text, 'Directions'),
  generalInstructionsText: orElse(text, 'General Instructions'),
  nextAppointmentText: orElse(text, 'Next appointment'),
});
export type PreviewConfig = Shaped<typeof previewConfig>;
