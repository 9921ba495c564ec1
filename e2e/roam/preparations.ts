import type { Backend } from '../../backend/app.ts';
import { homeOf } from '../../backend/data/addresses.ts';
import type { Person } from '../../backend/data/people.ts';
import { createPhone } from '../../testing/phone.ts';
import type { Dice } from './dice.ts';

/** What links may name. */
export interface Belongings {
  patientId?: unknown;
  scheduleToken?: unknown;
}

/** Gives a customer a patient, and mostly an address, on another phone: chance would hardly fill in those forms. */
export async function prepare(backend: Backend, person: Person, dice: Dice): Promise<Belongings> {
  const { phoneNumber, firstName } = person;
  const phone = createPhone(backend);
  await phone.logIn(phoneNumber);
  const patient = await phone.ask('POST', '../so/patients', { name: firstName, gender: 'other', age: 30, weight: 60 });
  const { data: book } = await phone.ask('GET', 'address/V2');
  if (!book?.selectedAddressId && dice.chance(0.75))
    await phone.ask('PUT', 'address/V2', homeOf(person, '7 Lake Road', '560102'));
  const appointment = await phone.ask('GET', 'consult/future-appointment');
  return { patientId: patient.data?.id, scheduleToken: appointment.data?.scheduleToken };
}

/** Lets the doctor of a consultation do something. What doesn't fit its state is passed over. */
export function playDoctor(backend: Backend, consultationId: number, dice: Dice): string {
  const doctor = backend.doctorOf(consultationId);
  const deeds = {
    declines: doctor.decline,
    accepts: doctor.accept,
    starts: () => [doctor.accept(), doctor.start()],
    writes: () => doctor.say('How can I help?'),
    calls: () => [doctor.accept(), doctor.start(), doctor.call()],
    'hangs up': doctor.hangUp,
    ends: doctor.end,
    prescribes: () => [doctor.end(), doctor.prescribe()],
  };
  const [name, deed] = dice.pick(Object.entries(deeds), ([it]) => (it === 'starts' || it === 'calls' ? 3 : 1));
  deed();
  return name;
}
