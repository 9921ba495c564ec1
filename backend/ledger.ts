import { newAppointments } from './appointments.ts';
import { consultationsOf } from './features/second-opinion/consultations/consultationRecords.ts';
import { newPayments, type Payment } from './payments/payments.ts';
import type { Site } from './site.ts';

export interface LedgerLine {
  kind: 'order' | 'top-up' | 'booking' | 'consultation';
  id: string;
  /** False while its payment is open, and after it has failed. */
  isCompleted: boolean;
  /** What an order or a top-up was paid by, with all that was bought. */
  payment?: Payment;
}

export function ledgerOf(site: Site): LedgerLine[] {
  const payments = [...site.shared(newPayments).values()];
  // One that comes with an order is a part of that purchase.
  const bookings = site
    .shared(newAppointments)
    .all()
    .filter(({ source }) => source !== 'O');
  // One with a debt counts when that is settled.
  const consultations = consultationsOf(site)
    .all()
    .filter(({ open }) => open === 0);
  return [
    ...payments.map((payment): LedgerLine => ({
      kind: payment.order ? 'order' : 'top-up',
      id: payment.id,
      isCompleted: payment.status === 'COMPLETED',
      payment,
    })),
    ...bookings.map(({ appointmentId: id }): LedgerLine => ({ kind: 'booking', id, isCompleted: true })),
    ...consultations.map(({ id }): LedgerLine => ({ kind: 'consultation', id: String(id), isCompleted: true })),
  ];
}
