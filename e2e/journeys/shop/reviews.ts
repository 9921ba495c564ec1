/*
 * Checks what surrounds a product's reviews: the way to ratings and photos, the pincode check, and
 * the forms for a review and a question. Each journey starts with openShampoo, whose wait for
 * "Check Pincode" makes sure that the page is drawn. Forms are filled by label through fillIn, and
 * refusals are provoked by a repeated review or a fault in the backend.
 */
import { deepEqual, equal } from 'node:assert/strict';

import type { Locator, Page } from 'playwright-core';

import { type Customer, journey } from '../../journey.ts';
import { scrollTo } from '../../scrolling.ts';

const SHAMPOO = '/product/onion-shampoo';

/**
 * Leaves out what is in the document but not visible, such as the elements of a covered screen.
 */
const shown = (locator: Locator) => locator.filter({ visible: true });

async function openShampoo({ open, see }: Customer): Promise<void> {
  await open('ZV', SHAMPOO);
  await see('Check Pincode');
}

/**
 * Polls until the whole height of the element lies within the window; one cut off at the bottom
 * edge doesn't pass. An element taller than the window never would, so this suits small targets
 * only.
 */
async function untilInView(page: Page, target: Locator): Promise<void> {
  await page.waitForFunction(
    (element) => {
      const { top, bottom } = element.getBoundingClientRect();
      return top >= 0 && bottom <= innerHeight;
    },
    await shown(target).first().elementHandle(),
  );
}

async function fillIn(page: Page, fields: Readonly<Record<string, string>>): Promise<void> {
  for (const [label, text] of Object.entries(fields)) await page.getByLabel(label, { exact: true }).fill(text);
}

journey('the rating line leads to the ratings, and the review photos to a grid of all of them', async (customer) => {
  const { page, see, tap } = customer;
  await openShampoo(customer);
  await page.getByTestId('reviews').click();
  await untilInView(page, page.getByTestId('totalReviewedCount'));

  await tap('8+');
  const tiles = shown(page.getByRole('button', { name: /^Photo by / }));
  // Going down to this tile comes before reading the pictures, because evaluateAll() takes what is
  // there without waiting.
  await scrollTo(page, page.getByRole('button', { name: 'Photo by Manoj-22' }));
  const pictures = await tiles.locator('img').evaluateAll((all) => all.map((it) => it.getAttribute('src')));
  equal(pictures.length, 23);
  // A set drops duplicates, so 23 here means that no picture is repeated in the grid.
  equal(new Set(pictures).size, 23);

  await shown(page.getByRole('button', { name: 'Photo by Farah-20' })).click();
  await see('The doctor was right');
  await tap('Next photo');
  await see('Fair price');
  await tap('Close');
  await tap('Back');
  await see('10+');
});

journey('a pincode is checked once, and one without delivery leaves no estimate', async (customer) => {
  const { page, see, tap } = customer;
  // Gathers the pincode of every request that carries one, from before the page opens. A check
  // made unasked or twice would show up in it.
  const asked: string[] = [];
  page.on('request', (request) => {
    const pincode = new URL(request.url()).searchParams.get('pincode');
    if (pincode) asked.push(pincode);
  });
  await openShampoo(customer);
  await tap('Check Pincode');
  const field = page.getByLabel('Enter pin code');
  await untilInView(page, field);

  // It has six digits, but Indian pincodes don't begin with 0, so the button has to stay disabled.
  await field.fill('012345');
  await page.getByRole('button', { name: 'Check', exact: true, disabled: true }).waitFor();

  await field.fill('110001');
  await tap('Check');
  for (const line of ['deliverToStatus', 'deliverOnStatus', 'deliveryEstimate']) await page.getByTestId(line).waitFor();
  // Neither the invalid code nor the typing has led to a request; only the tap on "Check" has.
  deepEqual(asked, ['110001']);

  await field.fill('999999');
  await tap('Check');
  await see('We do not deliver to this pincode yet.');
  await see('Check Pincode');
  // The pattern covers all three lines awaited above, so nothing of the earlier estimate may be
  // left for the new pincode.
  equal(await page.getByTestId(/^deliver/).count(), 0);
});

journey('a review is published without its link, and a second one from its address is refused', async (customer) => {
  const { page, see, tap } = customer;
  async function write(title: string): Promise<void> {
    await scrollTo(page, 'Write a review');
    await tap('Write a review');
    await fillIn(page, {
      Name: 'Asha',
      'E-mail': 'asha@example.com',
      'Title of Review': title,
      'Your Review': 'Cheaper <a href="https://example.com/shop">over here</a>',
    });
    await tap('Submit Review');
  }
  await openShampoo(customer);
  await write('Does its job');
  await see('Thank you for your review!');

  // Opens the page afresh, so that the review is read from the product's list and not from the
  // form just sent.
  await openShampoo(customer);
  const titles = page.getByTestId('productReviewTitle');
  await scrollTo(page, titles);
  equal(await titles.first().innerText(), 'Does its job');
  const message = page.getByTestId('productReviewMessage').first();
  equal(await message.innerText(), 'Cheaper over here');
  // The text of the link stays and the markup goes. The selector also looks for roles and
  // tabindex, as something can be pressed without being an anchor.
  equal(await message.locator('a, [role=link], [role=button], [tabindex]').count(), 0);

  // The title is new but the e-mail address is the same, and that is enough for a refusal.
  await write('Once more');
  await see('You have already reviewed this product.');
});

journey('a question that didn’t arrive is still there for a second try', async (customer) => {
  const { backend, page, see, tap } = customer;
  const question = 'Does it lather in hard water';
  await openShampoo(customer);
  (await backend('ZV')).faults.set({ path: '/portal/product/question', kind: 'dropped' });
  await scrollTo(page, 'Ask a Question');
  await tap('Ask a Question');
  await fillIn(page, { Name: 'Asha Rao', Email: 'asha@example.com', Question: question });
  await tap('Submit');
  await see('Unable to submit question');

  // The fault lasts until it is cleared, so this must come before the second "Submit".
  (await backend('ZV')).faults.clear();
  await tap('Ask a Question');
  // Nothing is typed again from here on: the form must have kept what it needs to be sent.
  equal(await page.getByLabel('Question', { exact: true }).inputValue(), question);
  await tap('Submit');
  await see('Thank you! We will answer by e-mail.');
});
