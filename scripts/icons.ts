// Draws each brand's icon and splash picture from its word mark, into assets/. Run it when a mark or a colour changes.
//
//   npm run icons
import { mkdirSync } from 'node:fs';

import type { Page } from 'playwright-core';

import type { Brand } from '../backend/data/brands.ts';
import { BRANDS } from '../backend/data/brands.ts';
import { toSvg } from '../backend/pictures/picture.ts';
import { wordMark } from '../backend/pictures/wordMark.ts';
import { BRAND_CODES } from './brand.ts';
import { launchBrowser } from './browser.ts';

interface ISquare {
  /** In pixels. */
  size: number;
  /** Without one the picture is clear. */
  ground?: string;
  mark?: { colour: string; shareOfWidth: number };
}

const WHITE = '#FFFFFF';

const picturesIn = (colour: string): Record<string, ISquare> => ({
  icon: { size: 1024, ground: colour, mark: { colour: WHITE, shareOfWidth: 0.8 } },
  // Android moves this layer over the other and cuts both to the launcher's form: only the middle 61% is sure to show.
  'icon-foreground': { size: 432, mark: { colour: WHITE, shareOfWidth: 0.55 } },
  'icon-background': { size: 432, ground: colour },
  splash: { size: 704, mark: { colour, shareOfWidth: 1 } },
});

async function draw(page: Page, brand: Brand, { size, ground, mark }: ISquare, path: string): Promise<void> {
  const svg = mark ? toSvg(wordMark(brand, mark.colour), size * mark.shareOfWidth) : '';
  await page.setViewportSize({ width: size, height: size });
  await page.setContent(
    `<body style="margin: 0; height: 100vh; display: grid; place-items: center; background: ${ground ?? 'none'}">${svg}`,
  );
  await page.screenshot({ path, omitBackground: !ground });
  console.log(path);
}

const browser = await launchBrowser();
const page = await browser.newPage();
for (const brand of BRAND_CODES) {
  const { name, colour } = BRANDS[brand];
  const folder = `assets/${name.toLowerCase()}`;
  mkdirSync(folder, { recursive: true });
  for (const [file, square] of Object.entries(picturesIn(colour)))
    await draw(page, brand, square, `${folder}/${file}.png`);
}
await browser.close();
