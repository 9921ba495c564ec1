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

const LISTS: [Brand, route: string, begins: string | RegExp][] = [
  ['ZV', 'Home', 'Hi Meera'],
  ['ZV', 'Shop', 'Everything we make'],
  ['ZV', 'CommsHomePage', /./],
  ['ZV', 'HabitHome', /./],
  ['ZV', 'MyProfileOrder', /./],
  ['RV', 'Shop', /./],
  ['YL', 'SecondOpinion', /./],
];

for (const [brand, route, begins] of LISTS) {
  journey(`back from another screen, ${route} of ${brand} is where it was`, async (customer) => {
    const { goTo, logIn, open, page, see, tap } = customer;
    await open(brand);
    await logIn(MEERA.phoneNumber);
    await goTo(route);
    await see(begins);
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
