import type { Visitor } from './visitor.ts';

/** A flow's steps by their ids, in their order. Each step has a file beside this one, with its broken twins. */
export const FLOWS: Readonly<Record<string, (visitor: Visitor) => Record<string, unknown>>> = {
  welcome: () => ({
    // language, form, login, celebration, closing
  }),
  goals: () => ({
    // stepper, form, reminders, task
  }),
  broken: () => ({
    // ...BROKEN_LANGUAGE, and so on
  }),
};
