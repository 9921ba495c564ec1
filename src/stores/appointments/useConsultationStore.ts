import { type SetStateAction, useEffect } from 'react';
import { create } from 'zustand';

import { whenCustomerLeaves } from '@/session/customer';

/** A writer may add fields of its own; they reach the readers. */
export interface ICurrentAppointment {
  /** Names a booked consultation to the back end, also when photos are uploaded for it. */
  scheduleToken?: string;
  appointmentId?: string;
  appointmentDetails?: { pendingOrderAppointmentAvailable?: boolean; pendingOrderAppointment?: { category?: string } };
  [field: string]: unknown;
}

/** What the customer has answered on the way to an instant call, by question. */
export interface IInstantCallAnswers {
  selectedOptions: Readonly<Record<string, unknown>>;
  /** The same as they were shown. */
  selectedOptionsWithText: { readonly category?: readonly string[]; readonly [question: string]: unknown };
  isFormCompleted: boolean;
}

interface IConsultation extends IInstantCallAnswers {
  appointment: ICurrentAppointment;
  isIAAvailable: boolean | undefined;
}

export const NO_APPOINTMENT: ICurrentAppointment = { scheduleToken: '', appointmentId: '', appointmentDetails: {} };
export const NO_ANSWERS: IInstantCallAnswers = {
  selectedOptions: {},
  selectedOptionsWithText: {},
  isFormCompleted: false,
};

/** What the three contexts of the consultations hand out. */
export const useConsultationStore = create<IConsultation>(() => ({
  ...NO_ANSWERS,
  appointment: NO_APPOINTMENT,
  isIAAvailable: undefined,
}));

/** Replaces one field, by a value or by what a function makes of the current one. */
export const setterOf =
  <Field extends keyof IConsultation>(field: Field) =>
  (next: SetStateAction<IConsultation[Field]>): void =>
    useConsultationStore.setState((state) => ({ [field]: typeof next === 'function' ? next(state[field]) : next }));

/** Or the next customer's photos would go to this one's doctor. */
export function useEmptiedWithCustomer(empty: () => unknown): void {
  useEffect(() => whenCustomerLeaves(() => void empty()), [empty]);
}
