import { BROKEN_CARDS, firstTask, LANGUAGE, REMINDERS } from './cards.ts';
import { brokenCelebrations, celebration } from './celebration.ts';
import { BROKEN_BLOCKS, closing } from './closing.ts';
import { BROKEN_FORM, goalsForm, welcomeForm } from './form.ts';
import { BROKEN_LOGIN, login } from './login.ts';
import { brokenSteppers, stepper } from './stepper.ts';
import type { Visitor } from './visitor.ts';

/** A flow's steps by their ids, in their order. Each step has a file beside this one, with its broken twins. */
export const FLOWS: Readonly<Record<string, (visitor: Visitor) => Record<string, unknown>>> = {
  welcome: (visitor) => ({
    language: LANGUAGE,
    form: welcomeForm(visitor),
    login: login(visitor),
    celebration: celebration(visitor),
    closing: closing(visitor),
  }),
  goals: (visitor) => ({
    stepper: stepper(visitor),
    form: goalsForm(visitor),
    reminders: REMINDERS,
    task: firstTask(visitor),
  }),
  broken: (visitor) => ({
    ...BROKEN_BLOCKS,
    ...brokenSteppers(visitor),
    ...brokenCelebrations(visitor),
    ...BROKEN_LOGIN,
    ...BROKEN_CARDS,
    ...BROKEN_FORM,
  }),
};
