import { deepEqual, equal, ok } from 'node:assert/strict';

import { MEERA, ONE_TIME_PASSWORD } from '../../../backend/data/people.ts';
import { createPhone } from '../../../testing/phone.ts';
import { journey } from '../../journey.ts';
import { addPhoto, PHOTO } from '../../photos.ts';

const UPLOAD = '/portal/consult/v2/upload-images';

journey('a photo for an appointment arrives as a file, also after a failed upload', async (customer) => {
  const { backend, logIn, open, page, see, tap } = customer;
  await open('ZV');
  await logIn(MEERA.phoneNumber);
  await tap('Upload photos');
  await see('Share Images with your Doctor');
  ok(await page.getByRole('button', { name: 'Submit' }).isDisabled());

  await addPhoto(customer);
  (await backend('ZV')).faults.set({ path: UPLOAD, kind: 'failing', times: 1 });
  // Home looks again after each try, one load at a time.
  await Promise.all([page.waitForResponse('**/portal/page/lazy'), tap('Submit')]);
  await see('Something went wrong. Please try again later. or upload different images');
  await see('You have uploaded 1 image');

  const [answer] = await Promise.all([page.waitForResponse(`**${UPLOAD}?scheduleToken=schedule-*`), tap('Submit')]);
  deepEqual((await answer.json()).data.files, [{ name: PHOTO.name, type: PHOTO.mimeType, size: PHOTO.buffer.length }]);
  await see('Success!');
  await tap('Continue');
  await see('You are booked');
  await page.getByText('Upload photos', { exact: true }).waitFor({ state: 'hidden' });
});

journey('a guest takes the mini assessment, logs in at its end and gets the final page once', async (customer) => {
  const { backend, open, page, see, tap } = customer;
  const claims: unknown[] = [];
  page.on('requestfinished', (request) => request.url().endsWith('/claim-form') && claims.push(request.postDataJSON()));
  const answer = async (option: string) => {
    await tap(option);
    await tap('Continue');
  };

  await open('ZV');
  await customer.goTo('MiniAssessment', { category: 'Hair' });
  await answer('Hair fall');
  await see('How long have you noticed this?');
  await tap('Back');
  await answer('Dandruff');
  await answer('A few months');
  await answer('No');

  await see('Enter Your Phone Number');
  await page.getByTestId('phoneNumber').fill(MEERA.phoneNumber);
  await tap('Get OTP');
  await see(`OTP Sent to ${MEERA.phoneNumber}`);
  await Promise.all([
    page.waitForEvent('requestfinished', (request) => request.url().endsWith('/claim-form')),
    page.getByTestId('otp').fill(ONE_TIME_PASSWORD),
  ]);
  await see('Buy Now');
  await tap('Back');
  await see('Hi Meera');
  equal(await page.getByTestId('question-skeleton').count(), 0);

  const phone = createPhone(await backend('ZV'));
  await phone.logIn(MEERA.phoneNumber);
  const { data } = await phone.ask('GET', 'consult/form/fetch-last-form?source=miniassessment');
  deepEqual(data?.selectedAnswers, { concern: [3], since: [2], family: [2] });
  deepEqual(claims, [{ formId: data.formId, type: 'miniassessment' }]);
});
