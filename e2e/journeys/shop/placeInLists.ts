import { ok } from 'node:assert/strict';

import type { Page } from 'playwright-core';

import type { Brand } from '../../../backend/data/brands.ts';
import { MEERA } from '../../../backend/data/people.ts';
import { journey } from '../../journey.ts';
import { letListsDraw } from '../../scrolling.ts';

/** How far what is seen has been scrolled down, in pixels. */
const placeOf = (page: Page) =>
  page.evaluate(() =>
    Math.max(...[...document.querySelectorAll('*')].filter((it) => it.checkVisibility()).map((it) => it.scrollTop)),
  );

/** With a text that comes with the list: nothing can be scrolled before it. */
const LISTS: [Brand, route: string, text: string | RegExp][] = [
  ['ZV', 'Home', 'Hi Meera'],
  ['ZV', 'Shop', 'Everything we make'],
  ['ZV', 'CommsHomePage', 'Track your treatment'],
  ['ZV', 'HabitHome', 'I took them'],
  ['ZV', 'MyProfileOrder', /^#ZV\d+$/],
  ['RV', 'Shop', 'Peptide Hair Serum'],
  ['YL', 'SecondOpinion', 'What can I do about low vitamin D?'],
];

for (const [brand, route, text] of LISTS) {
  journey(`back from another screen, ${route} of ${brand} is where it was`, async (customer) => {
    const { goTo, logIn, open, page, see, tap } = customer;
    await open(brand);
    await logIn(MEERA.phoneNumber);
    await goTo(route);
    await see(text);
    await letListsDraw(page, 20);
    await page.mouse.move(200, 400);
    await page.mouse.wheel(0, 500);
    await letListsDraw(page, 10);
    const place = await placeOf(page);
    ok(place > 0, 'Nothing could be scrolled.');

    await goTo('Search');
    await see('Trending');
    await tap('Back');
    await letListsDraw(page, 20);
    // A browser moves by what has grown above.
    ok((await placeOf(page)) >= place, 'It starts at its top.');
  });
}
