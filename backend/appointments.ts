import { MEERA } from './data/people.ts';

const DAY = 24 * 60 * 60 * 1000;
const inTwoDays = () =>
  new Date(Date.now() + 2 * DAY).toLocaleDateString('en-IN', { weekday: 'long', day: 'numeric', month: 'long' });

/** The booked appointments of a back end, by the customer's id. */
export const newAppointments = () =>
  new Map([
    [
      MEERA.id,
      {
        appointmentId: 'DA-20418',
        category: 'nutrition',
        doctor: 'Dr. Kavita Iyer',
        date: inTwoDays(),
        time: '5:30 PM',
      },
    ],
  ]);
