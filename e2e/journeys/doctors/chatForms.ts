import { deepEqual, equal, ok } from 'node:assert/strict';

import type { Page } from 'playwright-core';

import { createPhone } from '../../../testing/phone.ts';
import { inChat, UPLOAD } from '../../chatting.ts';
import { journey } from '../../journey.ts';
import { addPhoto, PHOTO } from '../../photos.ts';
import { watchBodies } from '../../requests.ts';
import { scrollTo } from '../../scrolling.ts';
import { pickTomorrow, TOMORROW } from '../../slots.ts';

const NEWCOMER = { phoneNumber: '9000000181', firstName: 'Arjun', lastName: 'Rao', email: 'arjun.rao@example.com' };
const UNDO = 'Undo this answer';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true });

/** Returns what tells how many milliseconds from now the text came. A busy machine can only make them more. */
async function timeUntil(page: Page, text: string) {
  const watch = await page.evaluateHandle((sought) => {
    const [start, seen] = [performance.now(), { after: 0 }];
    const look = () => document.body.textContent.includes(sought) && (seen.after ||= performance.now() - start);
    new MutationObserver(look).observe(document.body, { childList: true, subtree: true });
    return seen;
  }, text);
  return async () => (await watch.jsonValue()).after;
}

journey('chat form: a guest takes the self-assessment from the home page to its report', async (customer) => {
  const { open, page, see, tap } = customer;
  const { choose, hear, sendPhoto, tellOfHair, type } = await inChat(customer);
  const [steps, claims] = [watchBodies(page, '/v2/fetch-questions'), watchBodies(page, '/claim-form')];
  await open('ZV');
  await see('Shop');
  await scrollTo(page, 'Start the test');
  await tap('Start the test');
  const pause = await timeUntil(page, 'What is your name?');
  await tap('Start assessment');

  await see(/A few questions, and your report is ready/);
  await type('What is your name?', 'Arjun');
  ok((await pause()) > 900);
  await hear('How old are you?');
  await page.getByLabel('Your answer').fill('200');
  await see('Please enter an age from 18 to 99');
  ok(await button(page, 'Send').isDisabled());
  await type('How old are you?', '31');
  await choose('What would you like help with today?', 'Hair');
  await choose('What worries you about your hair?', 'Dandruff');
  await see('How long have you noticed this?');
  await tap(UNDO);
  await tap('Thinning');
  await tellOfHair();
  await addPhoto(customer);
  deepEqual(await sendPhoto('Next'), [{ name: PHOTO.name, type: PHOTO.mimeType, size: PHOTO.buffer.length }]);

  await hear('How tall are you?');
  const reports = watchBodies(page, '/consult/form/fetch-report');
  await tap('Submit & View Report');
  await see('Hi Arjun,');
  const { formId, selectedAnswers, formQuestions } = steps.at(-1)!;
  deepEqual(claims, [{ formId, type: 'form' }]);
  equal(reports[0]?.formId, formId);
  deepEqual(selectedAnswers, {
    user: [3, 2, 1],
    category: [1],
    concern: [2],
    since: [2],
    family: [3],
    severity: [3],
    medicines: [2],
    tried: [1, 2, 3, 4],
    last_check_up: [0],
    image_upload: [1],
  });
  ok(!JSON.stringify(formQuestions).includes('Dandruff'));
});

journey('chat form: a consultation is booked once, and its patient details are resumed', async (customer) => {
  const { backend, goTo, logIn, open, page, see, tap } = customer;
  const { choose, hear, sendPhoto, type } = await inChat(customer);
  const steps = watchBodies(page, '/fetch-questions');
  await open('ZV');
  await logIn(NEWCOMER);
  await goTo('CommsHomePage');
  await tap('Book a consultation');
  await hear('Hi Arjun, your consultation is free.');
  await choose('What would you like to talk about?', 'Skin');
  await choose('Which language would you like to speak?', 'Hindi');
  await choose('Would you like to talk to a doctor right now?', 'No, later');
  await hear('When suits you?');
  await see('Choose a slot');
  ok(await button(page, 'Next').isDisabled());
  await pickTomorrow(customer);
  await button(page, 'Next').dblclick();

  await hear(/^You are booked!/);
  await addPhoto(customer);
  equal(await page.getByLabel(UNDO).count(), 0);
  equal(steps.filter(({ question }) => question === 'book_slot').length, 1);
  const otherPhone = createPhone(await backend('ZV'));
  await otherPhone.logIn(NEWCOMER.phoneNumber);
  const { category, appointmentDetailsCard } = (await otherPhone.ask('GET', 'consult/future-appointment')).data!;
  const { date, time, language } = appointmentDetailsCard as Record<string, string>;
  deepEqual({ category, date, slot: time, language }, { category: 'skin', ...TOMORROW, language: 'Hindi' });
  equal((await sendPhoto('Next')).length, 1);

  await type('What is the patient’s full name?', 'Arjun Rao');
  await type('How old is the patient?', '31');
  await see('What is the patient’s weight, in kg?');
  equal(await page.getByText('When suits you?').count(), 0);
  await tap('Back');
  await page.getByText('Patient Details').waitFor({ state: 'detached' });
  await goTo('DAUpdatePatientDetails');
  await see('Arjun Rao');
  await type('What is the patient’s weight, in kg?', '72.5');
  await see('How tall is the patient?');
  deepEqual(steps.at(-1)!.selectedAnswers, { user: [1], age: [2], weight: [3] });
});

journey('chat form: the unified one goes on after a failed answer and a failed upload', async (customer) => {
  const { backend, goTo, logIn, open, page, see, tap } = customer;
  const { choose, hear, sendPhoto } = await inChat(customer);
  const { faults } = await backend('ZV');
  const [steps, claims] = [watchBodies(page, '/v2/fetch-questions'), watchBodies(page, '/claim-form')];
  await open('ZV');
  await logIn(NEWCOMER);
  await goTo('CommsHomePage');
  await tap('Sleep check');
  await choose('What spoils your nights?', 'Waking up tired');
  faults.set({ path: '/portal/consult/form/v2/fetch-questions', kind: 'failing', times: 1 });
  await tap('Continue');
  await see('We could not send your answer. Please try again.');
  await tap('Waking up often');
  await tap('Continue');
  await choose('How tall are you?', 'Save height');
  await hear('When shall our sleep expert call you?');
  await pickTomorrow(customer);
  await tap('Book this slot');

  await hear('Please add a photo of your pillow.');
  await addPhoto(customer);
  faults.set({ path: UPLOAD, kind: 'failing', times: 1 });
  await tap('Send photos');
  await see('Something went wrong. Please try again later. or upload different images');
  equal((await sendPhoto('Send photos')).length, 1);
  await hear('And one of any medicines that you take at night.');
  await page.getByLabel('uploadImageTile').nth(1).waitFor();
  ok(await button(page, 'Send photos').isDisabled());
  await addPhoto(customer);
  equal((await sendPhoto('Send photos')).length, 1);

  await see('Sleep consultation');
  const { formId, selectedAnswers } = steps.at(-1)!;
  deepEqual(selectedAnswers, { concern: [2], user: [3], book_slot: [0], image_upload: [1] });
  deepEqual(claims, [{ formId, type: 'sleep' }]);
});
