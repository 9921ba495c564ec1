/*
 * Runs two journeys through the ZV shop, in which nobody logs in: one sends the contact form, the
 * other narrows the FAQ and ends at the ways to reach support. The form goes through three
 * outcomes in a fixed order: a phone number that is refused, a request that is dropped, and a
 * second press that succeeds. Visible texts are the waiting points between the steps.
 */
import { deepEqual, ok } from 'node:assert/strict';

import { journey } from '../../journey.ts';

journey('a guest writes to support', async ({ backend, goTo, open, page, see, tap }) => {
  const query = {
    name: 'Arjun Rao',
    email: 'arjun.rao@example.com',
    phoneNumber: '9000000001',
    subject: 'Serum',
    message: 'Can I use it at night?',
  };
  await open('ZV');
  await goTo('MyProfileContactUs');
  await see('We are here to help');
  // The later `phoneNumber` replaces the value but keeps the key's place, so five fields are
  // filled by their test ids, with 5000000001 instead of 9000000001.
  for (const [field, text] of Object.entries({ ...query, phoneNumber: '5000000001' })) {
    await page.getByTestId(field).fill(text);
  }
  await see('Please enter a valid phone number');
  // `isDisabled` reads the state once, without waiting, so the message has to be seen first.
  ok(await page.getByTestId('submitCTA').isDisabled());

  await page.getByTestId('phoneNumber').fill(query.phoneNumber);
  await page.getByTestId('category').getByRole('combobox').click();
  await tap('Product advice');
  // `times: 1` spends the fault on the first press; the second one needs no retyping.
  (await backend('ZV')).faults.set({ path: '/portal/page/contact-us', method: 'POST', kind: 'dropped', times: 1 });
  await tap('Submit');
  await see('Something went wrong. Please try again.');
  // Listening starts after the failure has been shown and before the next tap, so it is the
  // repeated request that gets compared.
  const sent = page.waitForRequest((it) => it.method() === 'POST' && it.url().includes('/page/contact-us'));
  const [request] = await Promise.all([sent, tap('Submit')]);
  deepEqual(request.postDataJSON(), { ...query, category: 'Product advice' });
  await see('Thank you! We will reply within a day.');
  await page.getByTestId('submitCTA').waitFor({ state: 'detached' });
});

journey('a guest looks through the FAQ and asks for support', async ({ goTo, open, page, see, tap }) => {
  const gone = (text: string) => page.getByText(text).waitFor({ state: 'detached' });
  await open('ZV');
  await goTo('MyProfileFAQ');
  await see('Can I cancel an order?');
  await page.getByRole('tab', { name: 'Delivery' }).click();
  await gone('Can I cancel an order?');
  await tap('Is the packaging discreet?');
  await see(/plain box/);

  await tap('Search the questions');
  await page.getByTestId('searchInputBox').fill('refund');
  await see('When will I get my refund?');
  // That the other question goes shows that the search narrows the list.
  await gone('Is the packaging discreet?');

  await tap('Need help?');
  await see('Email us');
  await see('Stay Connected Online');
});
