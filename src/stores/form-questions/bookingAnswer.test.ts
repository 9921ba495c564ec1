/*
 * Plays out what happens when the answer that books an appointment gets no reply, using a whole
 * form engine over a fake back end. `book`, `lookUp` and `begin` are the three replies a test can
 * swap midway: to the booking, to the list of appointments and to the opening of a form.
 * `appointments` is what really got booked and `bookings` what was posted, and the tests turn on
 * the difference between them. The checks look at the posts, the question in front and the toasts.
 */
import { connectCore } from '@testing/connectCore';

import { type IToast, mountToastHost } from '@/core/toast';
import { resetCustomer } from '@/session/customer';

import { createFormEngine } from './createFormEngine';

interface IBooking {
  date?: string;
  slot?: string;
  immediate?: boolean;
}

const SLOT = { date: '2026-12-28', slot: '10:00' };
const LATER_SLOT = { date: '2026-12-28', slot: '15:00' };
const CALL = { immediate: true };
/**
 * Shares its time with SLOT but not its date, so a comparison by time alone would take it for the
 * new booking.
 */
const OLDER = { date: '2026-12-24', slot: '10:00' };
const toasts: string[] = [];
mountToastHost({
  show({ text1 }: IToast) {
    if (text1) toasts.push(text1);
  },
});

const step = (question: string, questionNumber: number) =>
  Response.json({ data: { data: { question, questionNumber, input: 'checkbox', finalFormId: 'f1' } } });
/**
 * A rejected `fetch` means that no response came at all, unlike a response with an error status.
 */
const dropped = () => Promise.reject(new TypeError('Failed to fetch'));

/** What the customer has, and what was posted. */
let appointments: IBooking[];
/**
 * Filled before `book` replies, so a post whose answer is lost counts as well.
 */
let bookings: IBooking[];
/**
 * Holds undefined for a form begun anew and the form's id for one that is asked for again.
 */
let openedForms: unknown[];
/** What the back end does with the answer that books. */
let book: (booking: IBooking) => Response | Promise<Response>;
let lookUp: () => Response | Promise<Response>;
let begin: (formId?: string) => Response | Promise<Response>;

/**
 * Books first and replies after, so a test can keep the booking and throw the reply away.
 */
function take(booking: IBooking) {
  appointments.push(booking);
  return step('image_upload', 2);
}

/** A form that is asked for again goes on where it stands. */
const open = (formId?: string) => (formId && appointments.length > 1 ? step('image_upload', 2) : step('book_slot', 1));

const list = () =>
  Response.json({
    data: {
      actionCards: appointments.map(({ date, slot, immediate }, place) => ({
        details: {
          appointmentId: `A${place}`,
          appointmentDate: date,
          appointmentTime: slot,
          appointmentType: immediate ? 'IA' : 'Scheduled',
        },
      })),
    },
  });

beforeEach(() => {
  // Setting the length to 0 empties the same array that the toast host writes to.
  [appointments, bookings, openedForms, toasts.length] = [[OLDER], [], [], 0];
  [book, lookUp, begin] = [take, list, open];
  connectCore({
    async fetch(input, init) {
      const request = new Request(input, init);
      if (request.url.includes('user/content')) return lookUp();
      const { questionNumber, formId, bookSlotData } = await request.json();
      // A question's number starts at 1 here, so anything else that is posted opens a form.
      if (questionNumber > 0) {
        bookings.push(bookSlotData);
        return book(bookSlotData);
      }
      openedForms.push(formId);
      return begin(formId);
    },
  });
});

/**
 * Each call makes an engine of its own and brings it to the question 'book_slot', so no unanswered
 * booking carries over from another test.
 */
async function openAtSlots() {
  const { store, operations } = createFormEngine({ source: 'dav2' });
  await operations.getInitialFormQuestionData();
  const answer = (bookSlotData: IBooking = SLOT) => {
    operations.onOptionSelected([{ option: 1, text: bookSlotData.slot }]);
    return operations.onNextPressed({ bookSlotData });
  };
  return { answer, operations, question: () => store.getState().form.chatData.at(-1)?.question };
}

const UNHEARD = /no answer. Please look at your appointments/;

// In `take(it) && dropped()` the booking is kept and only its reply fails; `dropped` alone keeps
// nothing. The customer sees the same silence in both, and the list of appointments tells them
// apart.
test.each<[string, IBooking, typeof book, string, RegExp[]]>([
  ['is taken', SLOT, take, 'image_upload', []],
  ['is taken, and its answer lost', SLOT, (it) => take(it) && dropped(), 'image_upload', [/is booked\.$/]],
  ['is lost on its way', SLOT, dropped, 'book_slot', [UNHEARD]],
  ['asks for a call, and its answer is lost', CALL, (it) => take(it) && dropped(), 'image_upload', [/is booked\.$/]],
  ['asks for a call, and is lost on its way', CALL, dropped, 'book_slot', [UNHEARD]],
])('beside an older appointment, an answer that %s', async (_, booking, become, next, told) => {
  const { answer, question } = await openAtSlots();
  book = become;
  await answer(booking);
  // One post in every row: an answer that may have arrived isn't sent again. For a SLOT that was
  // kept, the list holds the 28th at 10:00 and the form goes on; for one that was lost, it holds
  // only the 24th, and the customer is told to look.
  expect([bookings.length, question(), toasts]).toEqual([1, next, told.map((text) => expect.stringMatching(text))]);
});

describe('after a booking without an answer, the next press', () => {
  async function loseOne(booking: IBooking) {
    const form = await openAtSlots();
    book = dropped;
    await form.answer(booking);
    book = take;
    // Drops the message about the lost answer, so that the tests see only what the next press
    // brings.
    toasts.length = 0;
    return form;
  }

  test.each([
    [SLOT, 'Your appointment is booked: 2026-12-28, 10:00'],
    [CALL, 'Your appointment is booked.'],
  ])('finds %j, posts nothing and goes on', async (booking, told) => {
    const { answer, question } = await loseOne(booking);
    // Turns up only now, as if the lost post had got through after all.
    appointments.push(booking);
    await answer(LATER_SLOT);
    // The press was for 15:00, yet the number of posts stays at 1 and the toast names the 10:00
    // that was found. A call has neither date nor time to name, so its text ends after "booked".
    expect([bookings.length, question(), toasts]).toEqual([1, 'image_upload', [told]]);
    // No reply brought the next step, so the form is opened again by its id to get it.
    expect(openedForms).toEqual([undefined, 'f1']);
  });

  test('posts nothing while nobody can tell', async () => {
    const { answer, question } = await loseOne(SLOT);
    // The search comes before the post, so when it fails the new answer isn't sent either.
    lookUp = dropped;
    await answer(LATER_SLOT);
    expect([bookings.length, question(), toasts]).toEqual([
      1,
      'book_slot',
      ['We could not send your answer. Please try again.'],
    ]);
  });

  test('books when it isn’t there, and the one after that looks for nothing', async () => {
    const { answer, operations } = await loseOne(SLOT);
    await answer(LATER_SLOT);
    expect(appointments).toEqual([OLDER, expect.objectContaining(LATER_SLOT)]);
    // The booking that went through has cleared the list of unanswered ones, and with that empty
    // there is nothing to search for.
    lookUp = jest.fn(list);
    operations.onOptionSelected([{ option: 1, text: 'Photos' }]);
    await operations.onNextPressed();
    expect(lookUp).not.toHaveBeenCalled();
  });
});

test('a booked form whose next step can’t be had is asked for again, not begun anew', async () => {
  const { answer, operations, question } = await openAtSlots();
  book = (booking) => take(booking) && dropped();
  // The booking stands, but its reply and the reopening of the form both fail, which leaves the
  // customer at the old question.
  begin = dropped;
  await answer();
  begin = open;
  await operations.getInitialFormQuestionData();
  // The first opening, the failed one and the one that worked. A second undefined would mean a new
  // form, with the booked one left behind.
  expect([openedForms, question()]).toEqual([[undefined, 'f1', 'f1'], 'image_upload']);
});

test('the next customer reads nothing of a booking whose answer was lost', async () => {
  const { answer } = await openAtSlots();
  book = dropped;
  lookUp = async () => {
    // The customer changes while the search for the lost booking is under way, so its result
    // arrives for somebody else.
    if (bookings.length > 0) await resetCustomer();
    return list();
  };
  await answer();
  expect([bookings.length, toasts]).toEqual([1, []]);
});
