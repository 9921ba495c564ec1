import { anything, identifier, openRecord, type Shaped, text } from '@/core/shape';

export const bookingParams = openRecord({
  doctorId: identifier,
  patientId: identifier,
  source: text,
  formId: text,
  /** These two are the offer's, and only the back end reads them. */
  fixedPrice: anything,
  role: anything,
});
export type IBookingParams = Shaped<typeof bookingParams>;

const NONE = {};

/** What the screens on the way to a booking hand to one another. Further parameters stay. */
export const readBookingParams = (params: unknown): IBookingParams => bookingParams(params) ?? NONE;
