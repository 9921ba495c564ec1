import type { Brand } from '../brands.ts';
import { MEERA, TARA } from '../people.ts';
import { PRODUCTS } from '../products.ts';
import { prescriptionRecord } from './prescriptions.ts';

/** Consultations that are over, and have ended in three products each. */
export function prescribedPlans(brand: Brand) {
  const singles = PRODUCTS[brand].filter(
    (it) => it.stock > 10 && !it.isRx && !it.isDiscontinued && it.contents.length === 0 && it.family === it.urlKey,
  );
  return [
    { scheduleToken: 'rx-1001', appointmentId: 'DA19874', patient: MEERA, file: '/prescriptions/b83d61f27c0a4e95.pdf' },
    { scheduleToken: 'rx-1002', appointmentId: 'DA19902', patient: TARA, file: '/prescriptions/27ae90c4d5f1486b.pdf' },
  ].map((plan, at) => ({ ...plan, products: singles.slice(at * 3, at * 3 + 3) }));
}

export type PrescribedPlan = ReturnType<typeof prescribedPlans>[number];

/** The app takes the appointment's id from the third piece of the reference. */
export const prescriptionFor = ({ patient, products, appointmentId, file }: PrescribedPlan, origin: string) =>
  prescriptionRecord({ patient, products, referenceNo: `RX-26-${appointmentId}`, file }, origin);
