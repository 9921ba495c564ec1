/*
 * Holds the builders from which the chat forms are put together. Every finished step passes
 * through `step`, and the other builders only preset its fields for one kind of input. The
 * caller's `rest` is spread last, so it can override any preset. `typed` and `aboutAppointment`
 * return loose fields to be passed on as part of `rest`.
 */
import type { Sent } from '@/core/shape';
import type { arrivingStep } from '@/stores/form-questions';

import type { Appointment } from '../../appointments.ts';
import type { Form } from '../../forms.ts';
import { type Brand, BRANDS, categoryName } from '../brands.ts';
import { fieldOf } from '../consulting/doctors.ts';
import { PRODUCTS } from '../products.ts';
import type { Question } from './questions.ts';

type SentStep = Sent<typeof arrivingStep>;

/** A step as it is sent, but for `key`. */
export interface ChatStep extends Omit<SentStep, 'questionMessage'> {
  /** What its answer is kept under. Several steps share the id "user". */
  key: string;
  /**
   * The id sent to the app. It equals `key` unless a builder or caller sets another, as "user" and
   * "image_upload" do.
   */
  question: string;
  messages: readonly string[];
}

export interface ChatContext {
  brand: Brand;
  origin: string;
  /**
   * Holds the category, answers and appointment by which a form picks its steps.
   */
  form: Form;
}

/** The steps as far as the answers decide them. The last one ends the form. */
export type ChatForm = (context: ChatContext) => readonly ChatStep[];

/**
 * With 'name' and `{ question: 'user' }` the result has the key "name" and the question "user".
 */
export const step = (key: string, messages: readonly string[], rest: Partial<ChatStep> = {}): ChatStep => ({
  key,
  question: key,
  messages,
  ...rest,
});

/**
 * Numbers the options from 1, so in `LANGUAGE` English is 1 and Hindi is 2. Passing `options` in
 * `rest` replaces the whole list.
 */
export const choice = ({ key, title, options }: Question, rest: Partial<ChatStep> = {}): ChatStep =>
  step(key, [title], { input: 'radio', options: options.map((text, place) => ({ option: place + 1, text })), ...rest });

export const typed = (textType: 'text' | 'number', option: number) => ({ input: 'text', textType, option });

export const ending = (message: string, rest: Partial<ChatStep> = {}) =>
  step('done', [message], { submitForm: true, ...rest });

/**
 * One object shared by all forms: spread it to vary it, as `patientDetails` does, and don't change
 * it in place. `FORM_CONFIG` repeats its option 3.
 */
export const HEIGHT = step('height', ['How tall are you?'], {
  question: 'user',
  option: 3,
  uiType: 'HEIGHT_SELECTION',
});

export const date = (key: string, message: string) => step(key, [message], { uiType: 'DATE_SELECTION' });

export const LANGUAGE = choice(
  { key: 'language', title: 'Which language would you like to speak?', options: ['English', 'Hindi'] },
  { uiType: 'RECTANGULAR' },
);

export const slot = (message: string, rest?: Partial<ChatStep>) =>
  step('book_slot', [message], { uiType: 'SCHEDULE_APPOINTMENT', ...rest });

export const photos = (key: string, messages: readonly string[], rest?: Partial<ChatStep>) =>
  step(key, messages, { question: 'image_upload', uiType: 'IMAGE_UPLOAD', option: 1, ...rest });

/**
 * The order of the keys in `BRANDS` sets the order and the option numbers of the cards.
 */
export const categoriesOf = (brand: Brand): string[] => Object.keys(BRANDS[brand].categories);

/** The shop's word, unless the app knows the doctors' code as the same category. */
const codeOf = (category: string) => (['hair', 'performance'].includes(category) ? fieldOf(category) : category);

export function categoryCards({ brand, origin }: ChatContext, messages: readonly string[]): ChatStep {
  const options = categoriesOf(brand).map((category, place) => {
    // The category's first product lends its picture. Without a product, the file is named after
    // the category itself.
    const example = PRODUCTS[brand].find((product) => product.category === category);
    return {
      option: place + 1,
      text: categoryName(category),
      category: codeOf(category),
      appointment_category: codeOf(category),
      icon: `${origin}/images/products/${category}/${example?.urlKey ?? category}.svg`,
    };
  });
  return step('category', messages, { input: 'radio', uiType: 'CATEGORY_SELECTION', options });
}

/**
 * Without an appointment the result is empty, so spreading it adds no `metadata`.
 */
export function aboutAppointment(appointment?: Appointment): Partial<ChatStep> {
  if (!appointment) return {};
  const { appointmentId, scheduleToken, immediate, categories, date: appointmentDate } = appointment;
  // Only the fields named here go out; a new one on `Appointment` stays behind until it is added.
  const sent = { appointmentId, scheduleToken, immediate, categories, appointmentDate, slot: appointment.slot };
  return { metadata: { appointment: sent } };
}
