import { connectCore } from '@testing/connectCore';

import { type IToast, mountToastHost } from '@/core/toast';
import { resetCustomer } from '@/session/customer';

import { createFormEngine } from './createFormEngine';

const SLOT = { date: '2026-12-28', slot: '10:00' };
const toasts: string[] = [];
mountToastHost({
  show({ text1 }: IToast) {
    if (text1) toasts.push(text1);
  },
});

const step = (question: string, questionNumber: number) =>
  Response.json({ data: { data: { question, questionNumber, input: 'checkbox', finalFormId: 'f1' } } });
const dropped = () => Promise.reject(new TypeError('Failed to fetch'));

let bookings: unknown[];
let hasAppointment: boolean;
/** What the back end does with the answer that books. */
let book: () => Response | Promise<Response>;
let lookUp: () => Response | Promise<Response>;

const take = () => {
  hasAppointment = true;
  return step('image_upload', 2);
};

beforeEach(() => {
  [bookings, hasAppointment, toasts.length] = [[], false, 0];
  book = take;
  lookUp = () => Response.json({ data: { scheduledAppointAvailable: hasAppointment } });
  connectCore({
    async fetch(input, init) {
      const request = new Request(input, init);
      if (request.url.includes('future-appointment')) return lookUp();
      const { questionNumber, bookSlotData } = await request.json();
      // A form that is asked for again goes on where it stands.
      if (questionNumber === 0) return hasAppointment ? step('image_upload', 2) : step('book_slot', 1);
      bookings.push(bookSlotData.slot);
      return book();
    },
  });
});

async function openAtSlots() {
  const { store, operations } = createFormEngine({ source: 'dav2' });
  await operations.getInitialFormQuestionData();
  const answer = () => {
    operations.onOptionSelected([{ option: 1, text: SLOT.slot }]);
    return operations.onNextPressed({ bookSlotData: SLOT });
  };
  return { answer, question: () => store.getState().form.chatData.at(-1)?.question };
}

test.each<[string, () => void, number, string, RegExp[]]>([
  ['is taken', () => {}, 1, 'image_upload', []],
  ['is taken, and its answer lost', () => (book = () => take() && dropped()), 1, 'image_upload', [/is booked/]],
  ['is lost on its way', () => (book = dropped), 1, 'book_slot', [/no answer. Please look at your appointments/]],
  ['meets an appointment', () => (hasAppointment = true), 0, 'book_slot', [/already have an existing appointment/]],
  ['can’t be checked', () => (lookUp = dropped), 0, 'book_slot', [/could not send your answer/]],
])('a booking by answer that %s', async (_, prepare, count, next, told) => {
  const { answer, question } = await openAtSlots();
  prepare();
  await answer();
  expect([bookings.length, question(), toasts]).toEqual([count, next, told.map((text) => expect.stringMatching(text))]);
});

test('the next customer reads nothing of a booking whose answer was lost', async () => {
  const { answer } = await openAtSlots();
  book = dropped;
  lookUp = async () => {
    if (bookings.length > 0) await resetCustomer();
    return Response.json({ data: {} });
  };
  await answer();
  expect([bookings.length, toasts]).toEqual([1, []]);
});
