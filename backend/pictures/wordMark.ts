/*
 * Turns the outlines that the app draws its logo from into one SVG picture, so that both keep the
 * same letters, stroke and size.
 */
import { wordMark as outlines } from '../../src/navigation/header/Logo/wordMark.ts';
import type { Brand } from '../data/brands.ts';
import { BRANDS } from '../data/brands.ts';
import type { Picture } from './picture.ts';

/** The brand's name in the letters of the app's own logo. */
export function wordMark(brand: Brand, colour = BRANDS[brand].colour): Picture {
  // Each letter's path has its own origin; x and y move it to its place.
  const { letters, stroke, width, height } = outlines(brand);
  const strokes = letters.map(({ path, x, y }) => `<path d="${path}" transform="translate(${x} ${y})"/>`);
  return {
    width,
    height,
    content: `<g fill="none" stroke="${colour}" stroke-width="${stroke}" stroke-linecap="round" stroke-linejoin="round">${strokes.join('')}</g>`,
  };
}
