/*
 * Turns a report's appointment and score into plain values for its cards. Without appointment
 * details the variant is BOOK; with them, the type decides between IA and SCHEDULED. Nothing here
 * keeps state, so the same input gives the same result.
 */
import { type FutureAppointment, hasAppointmentDetails } from '@/stores/appointments';

export type AppointmentVariant = 'BOOK' | 'SCHEDULED' | 'IA';

export function variantOf(appointment?: FutureAppointment | null): AppointmentVariant {
  if (!hasAppointmentDetails(appointment)) return 'BOOK';
  return appointment?.type === 'IA' ? 'IA' : 'SCHEDULED';
}

export function appointmentDetailsOf(appointment?: FutureAppointment | null) {
  const { date = '', time = '' } = appointment?.appointmentDetails ?? {};
  return {
    title: 'Appointment Details',
    concern: appointment?.category ?? 'Hair',
    appointmentId: appointment?.appointmentId ?? '',
    appointmentInfo: `${date} at ${time}`,
    appointmentDetailsCardCTA: 'Upload Photos',
  };
}
export type IAppointmentDetails = ReturnType<typeof appointmentDetailsOf>;

/**
 * Both ends of a band belong to it: 50 is red, 51 orange, 76 green. A score outside 0 to 100, such
 * as 120, finds no band and gets pink.
 */
const BANDS = [
  { from: 0, to: 50, color: 'red' },
  { from: 51, to: 75, color: 'orange' },
  { from: 76, to: 100, color: 'green' },
];

export const getColorBasedOnScore = (score: number): string =>
  BANDS.find(({ from, to }) => score >= from && score <= to)?.color ?? 'pink';
