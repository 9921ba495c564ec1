/*
 * Reads through a product page from top to bottom, opening its ingredient sheet, a tab, the
 * questions and the wallet link, which asks a guest for a phone number.
 */
import { equal } from 'node:assert/strict';

import { journey } from '../../journey.ts';
import { scrollTo } from '../../scrolling.ts';

journey('a customer reads up on a product: ingredients, tabs and answers', async ({ open, page, see, tap }) => {
  await open('ZV', '/product/onion-shampoo');
  await see('Comes in a plain parcel');

  await scrollTo(page, 'Key ingredients');
  await tap('Learn more: Onion extract');
  await see(/^Our doctors chose onion extract/);
  // A click near the top edge, outside the sheet, has to close it.
  await page.mouse.click(180, 20);
  await page.getByText(/^Our doctors chose/).waitFor({ state: 'hidden' });

  await scrollTo(page, 'Storage');
  await tap('Storage');
  await see(/It keeps for two years/);

  await scrollTo(page, 'We’ve got answers');
  await tap('Do I need a prescription?');
  equal(await page.getByText('Can I send it back?').count(), 0);
  await page.getByText('Load More', { exact: true }).last().click();
  await see('Can I send it back?');
  // The answer opened before "Load More" must still be open after the list has grown.
  await see('No, you need none.');

  await scrollTo(page, 'Find my contacts');
  await tap('Recharge wallet');
  await see('Enter Your Phone Number');
});
