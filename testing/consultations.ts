import type { Backend } from '../backend/app.ts';
import { MEERA } from '../backend/data/people.ts';
import { MEERAS_PATIENTS } from '../backend/features/second-opinion/booking/patientRecords.ts';
import { createPhone } from './phone.ts';

/** The sample doctor who does only what a test says. */
export const PUPPET_DOCTOR = 7003;

type Server = Pick<Backend, 'fetch' | 'doctorOf'>;

/** Meera books for ₹99 on another phone. Her wallet allows two of these. */
export async function bookForMeera(backend: Server, choices?: { doctorId?: number; patientId?: number }) {
  const phone = createPhone(backend);
  await phone.logIn(MEERA.phoneNumber);
  const offer = {
    doctorId: PUPPET_DOCTOR,
    patientId: MEERAS_PATIENTS[0].id,
    fixedPrice: 99,
    source: 'experts',
    ...choices,
  };
  const { data } = await phone.ask('POST', '../so/consultations', offer);
  const consultationId = Number(data?.consultationId);
  return { consultationId, doctor: backend.doctorOf(consultationId), phone };
}

/** The same, and the session runs. */
export async function runningForMeera(backend: Server, patientId: number = MEERAS_PATIENTS[0].id) {
  const booked = await bookForMeera(backend, { patientId });
  booked.doctor.accept();
  booked.doctor.start();
  return booked;
}

/** Meera pays money into her wallet on another phone. */
export async function topUpForMeera(backend: Server, amount: number): Promise<void> {
  const phone = createPhone(backend);
  await phone.logIn(MEERA.phoneNumber);
  const paymentRequest = { requestType: 'wallet', amount, method: 'CARD', paymentMethod: 'juspay' };
  const { data } = await phone.ask('POST', 'payment/request', { paymentRequest });
  const { order_id: orderId } = data!.result as { order_id: string };
  await phone.ask('POST', 'gateway/outcomes', { orderId, outcome: 'paid' });
}
