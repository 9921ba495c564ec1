import type { Person } from '../../../data/people.ts';
import { MEERA } from '../../../data/people.ts';

export interface Patient {
  /** Also their id at the chat service, so no doctor has it. */
  id: number;
  ownerId: string;
  name: string;
  gender: string;
  age: number;
  weight: number;
}

export const MEERAS_PATIENTS = [
  { id: 50_001, ownerId: MEERA.id, name: 'Meera Nair', gender: 'female', age: 34, weight: 58 },
  { id: 50_002, ownerId: MEERA.id, name: 'Arjun Nair', gender: 'male', age: 7, weight: 23 },
] as const satisfies readonly Patient[];

/** Whom the customers consult for: `shared(newPatients)`. */
export function newPatients() {
  const patients: Patient[] = MEERAS_PATIENTS.map((patient) => ({ ...patient }));
  const of = (customer: Person) => patients.filter(({ ownerId }) => ownerId === customer.id);
  return {
    of,
    /** Only among the customer's own. */
    find: (customer: Person, id: unknown) => of(customer).find((patient) => String(patient.id) === String(id)),
    add(customer: Person, details: Omit<Patient, 'id' | 'ownerId'>): Patient {
      const patient = { ...details, id: 50_001 + patients.length, ownerId: customer.id };
      patients.push(patient);
      return patient;
    },
  };
}
