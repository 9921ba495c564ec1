import type { Appointment } from './appointments.ts';

export interface Form {
  id: string;
  source: string;
  category: string;
  /** The ids of the chosen options, by question. */
  answers: Record<string, readonly number[]>;
  /** Of a chat: what was chosen, typed or turned, in words, by question. */
  words: Record<string, readonly string[]>;
  /** The category came with the first request, so the chat doesn't ask for it. */
  isCategoryGiven?: boolean;
  /** What the chat has booked. */
  appointment?: Appointment;
  isCompleted: boolean;
  /** None for a guest's form, until it is claimed. */
  ownerId?: string;
}

export const NO_SUCH_FORM = 'We could not find this form.';

export const isOpenTo = (form: Form, customerId?: string): boolean => !form.ownerId || form.ownerId === customerId;

/** The assessment forms that were begun. */
export function newForms() {
  const forms: Form[] = [];
  return {
    begin(details: Pick<Form, 'source' | 'category' | 'ownerId'>): Form {
      const form = { ...details, id: crypto.randomUUID(), answers: {}, words: {}, isCompleted: false };
      forms.push(form);
      return form;
    },
    find: (id: unknown) => forms.find((form) => form.id === id),
    lastOf: (ownerId: string, source: string) =>
      forms.findLast((form) => form.ownerId === ownerId && form.source === source),
    lastWithReport: (ownerId: string) =>
      forms.findLast((form) => form.ownerId === ownerId && form.source === 'form' && form.isCompleted),
  };
}
