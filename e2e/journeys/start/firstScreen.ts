/*
 * Opens each brand's home page and compares the fonts and colours that the browser computes with
 * those expected of the brand. readLook gathers them from the visible elements in one go, after
 * the greeting has appeared.
 */
import { deepEqual, ok } from 'node:assert/strict';

import type { Page } from 'playwright-core';

import { journey } from '../../journey.ts';

/** What the page is really drawn with. A font counts once its file has come. */
const readLook = (page: Page) =>
  page.evaluate(() => {
    const loaded = [...document.fonts].filter(({ status }) => status === 'loaded').map(({ family }) => family);
    const elements = [...document.querySelectorAll('#root *')].filter((element) => element.checkVisibility());
    // Only elements with a text of their own count, as the font of a mere container draws nothing.
    const texts = elements.filter(({ childNodes }) =>
      [...childNodes].some(({ nodeType }) => nodeType === Node.TEXT_NODE),
    );
    // Browsers may put family names in quotes. Without them, the value can be compared with the
    // loaded families as a whole.
    const fontsInUse = new Set(texts.map((element) => getComputedStyle(element).fontFamily.replaceAll('"', '')));
    return {
      fonts: [...fontsInUse],
      missingFonts: [...fontsInUse].filter((font) => !loaded.includes(font)),
      surfaces: elements.map((element) => getComputedStyle(element).backgroundColor),
    };
  });

const LOOKS = [
  ['ZV', 'Figtree', 'rgb(34, 84, 138)'],
  ['RV', 'HankenGrotesk', 'rgb(0, 89, 149)'],
  ['YL', 'Poppins', 'rgb(47, 129, 92)'],
] as const;

for (const [brand, typeface, primaryColour] of LOOKS) {
  journey(`${brand} opens in its own font and colour`, async ({ open, see, page }) => {
    await open(brand);
    await see('Good to see you');
    const { fonts, missingFonts, surfaces } = await readLook(page);
    deepEqual(missingFonts, []);
    ok(
      fonts.every((font) => font.startsWith(`${typeface}-`)),
      `Drawn with ${fonts.join(', ')}`,
    );
    // One element with this exact background is enough.
    ok(surfaces.includes(primaryColour), `Nothing is painted in ${primaryColour}`);
  });
}
