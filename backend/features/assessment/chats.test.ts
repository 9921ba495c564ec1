/*
 * Drives the chat with the doctor over requests, from a fresh backend and a logged-in phone for
 * each test. `beginIntake` answers the first two steps and hands over the step that offers a call,
 * from which the tests go different ways.
 */
import { createPhone } from '@testing/phone';

import { createBackend } from '../../app.ts';
import { slotAfter } from '../../calendar.ts';

type Step = { question: string; questionNumber: number; finalFormId: string };

async function beginIntake(isInstantCallOn = false) {
  const backend = createBackend({ brand: 'YL' });
  backend.setInstantCall(isInstantCallOn);
  const phone = createPhone(backend);
  await phone.logIn('9000000141');
  // `body` comes last, so a test could replace the source as well.
  const post = (body: object) => phone.ask('POST', 'consult/form/fetch-questions', { source: 'dav2', ...body });
  const stepOf = async (body: object) => (await post(body)).data?.data as Step | undefined;
  /** Returns the next step, or none after a refusal. */
  const answer = (step: Step | undefined, id: number, more: object = {}) => {
    // Sends back the question, number and form id of the step it answers, because the backend
    // refuses an answer whose question isn't the one at that number.
    const { question, questionNumber, finalFormId: formId } = step!;
    return stepOf({ question, questionNumber, formId, selectedAnswers: { [question]: [id] }, answer: ['A'], ...more });
  };
  const language = await answer(await stepOf({ questionNumber: 0 }), 2);
  return { answer, language, offer: await answer(language, 1) };
}

test('a step refuses an option that it lacks', async () => {
  const { answer, language } = await beginIntake();
  // A refusal carries no step, so `stepOf` gives undefined.
  expect(await answer(language, 9)).toBeUndefined();
});

// With instant calls on, "yes" books at once and the chat goes on to the photos. With them off no
// slot is found, and the same answer leads to the choice of slots.
test.each([
  [true, 'image_upload'],
  [false, 'book_slot'],
])('with a doctor free right away (%s), "yes" leads to %s', async (isOn, question) => {
  const { answer, offer } = await beginIntake(isOn);
  const bookSlotData = { immediate: true, category: ['body-care'] };
  expect(await answer(offer, 1, { bookSlotData })).toMatchObject({ question });
});

test('a booking whose answer was lost can be sent again', async () => {
  const { answer, offer } = await beginIntake();
  const slotStep = await answer(offer, 2);
  const bookSlotData = { ...slotAfter(2, 10), category: ['body-care'] };
  await answer(slotStep, 0, { bookSlotData });
  // The same step is sent twice with the same slot. It passes because the form gives up its first
  // appointment before it looks for the slot again.
  expect(await answer(slotStep, 0, { bookSlotData })).toMatchObject({ question: 'image_upload' });
});
