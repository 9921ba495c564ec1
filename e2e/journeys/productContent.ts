import { equal } from 'node:assert/strict';

import { journey } from '../journey.ts';

journey('a customer reads up on a product: ingredients, tabs and answers', async ({ open, page, see, tap }) => {
  async function scrollTo(text: string) {
    const target = page.getByText(text, { exact: true }).filter({ visible: true }).first();
    await page.mouse.move(180, 300);
    // The list draws a section when it comes near.
    while ((await target.count()) === 0) await page.mouse.wheel(0, 400);
    await target.scrollIntoViewIfNeeded();
  }

  await open('ZV', '/product/onion-shampoo');
  await see('Comes in a plain parcel');

  await scrollTo('Key ingredients');
  await tap('Learn more: Onion extract');
  await see(/^Our doctors chose onion extract/);
  await page.mouse.click(180, 20);
  await page.getByText(/^Our doctors chose/).waitFor({ state: 'hidden' });

  await scrollTo('Storage');
  await tap('Storage');
  await see(/It keeps for two years/);

  await scrollTo('We’ve got answers');
  await tap('Do I need a prescription?');
  equal(await page.getByText('Can I send it back?').count(), 0);
  await page.getByText('Load More', { exact: true }).last().click();
  await see('Can I send it back?');
  await see('No, you need none.');

  await scrollTo('Find my contacts');
  await tap('Recharge wallet');
  await see('Enter Your Phone Number');
});
