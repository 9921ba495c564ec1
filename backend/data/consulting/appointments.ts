import { slotAfter } from '../../calendar.ts';
import { type Brand, BRANDS } from '../brands.ts';
import { ISHA, MEERA, NEHA } from '../people.ts';
import { EARLIER_DOCTOR, fieldOf } from './doctors.ts';

/** What is booked when the back end starts. */
export function sampleAppointments(brand: Brand) {
  const fields = Object.keys(BRANDS[brand].categories).map(fieldOf);
  return [
    { ...slotAfter(2, 17.5), customerId: MEERA.id, categories: [fieldOf('nutrition')] },
    { ...slotAfter(3, 11), customerId: ISHA.id, categories: fields.slice(0, 1), doctor: EARLIER_DOCTOR.name },
    { ...slotAfter(5, 15), customerId: ISHA.id, categories: fields.slice(-1), stage: 'UPCOMING_APPOINTMENT' },
    { ...slotAfter(4, 19), customerId: NEHA.id, categories: fields.slice(0, 1), stage: 'IMAGE_UPLOAD_COMPLETED' },
    { ...slotAfter(5, 19), customerId: NEHA.id, categories: fields.slice(1, 2), stage: 'APPOINTMENT_BASIC_DETAILS' },
    { ...slotAfter(6, 19), customerId: NEHA.id, categories: fields.slice(-1), source: 'O' },
  ] as const;
}
