/*
 * Walks through the component gallery of every brand, tab by tab, and checks on one sheet that a
 * tap next to its close button closes it too.
 */
import { ok } from 'node:assert/strict';

import { BRAND_CODES } from '../../../scripts/brand.ts';
import { journey } from '../../journey.ts';

for (const brand of BRAND_CODES) {
  journey(`${brand} shows every view of the component library`, async ({ open, page, see }) => {
    await open(brand, '/gallery');
    await see('Brand');
    // all() doesn't wait for anything, so the gallery must have been seen before.
    const tabs = await page.getByRole('tab').all();
    ok(tabs.length > 5, 'The gallery has lost its chapters');
    for (const tab of tabs) {
      await tab.click();
      await page.getByRole('tab', { selected: true, name: (await tab.textContent()) ?? '' }).waitFor();
    }
  });
}

journey('A sheet closes at a tap beside its close button', async ({ open, page, tap, see }) => {
  await open('ZV', '/gallery');
  await tap('Sheets');
  await tap('With a close button');
  await see('Price details');
  const close = page.getByTestId('modal').getByLabel('Close', { exact: true }).first();
  // A trial click waits for the sheet to stand still.
  await close.click({ trial: true });
  const button = await close.boundingBox();
  ok(button);
  // Far to the left but level with the button: if it starts at y = 100 and is 40 high, the click
  // goes to y = 120.
  await page.mouse.click(20, button.y + button.height / 2);
  await page.getByText('Price details').waitFor({ state: 'detached' });
});
