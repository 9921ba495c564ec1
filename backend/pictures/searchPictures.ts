/*
 * Draws three SVG pictures for a search: two line icons that share one 24 by 24 pen, and a wider
 * banner of filled shapes and text.
 */
import type { Picture } from './picture.ts';

const lines = (path: string, colour: string): Picture => ({
  width: 24,
  height: 24,
  content: `<path d="${path}" fill="none" stroke="${colour}" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round"/>`,
});

/**
 * Each wheel is two half-circle arcs of radius 1, because an SVG arc that ends where it starts
 * isn't drawn.
 */
export const trolley = (colour: string): Picture =>
  lines('M2 3H5L7.5 16H18.5L21 7H6M8 20.5a1 1 0 1 0 2 0a1 1 0 1 0-2 0M16 20.5a1 1 0 1 0 2 0a1 1 0 1 0-2 0', colour);

/**
 * The second stroke is the arrowhead, with its corner where the line ends.
 */
export const risingArrow = (): Picture => lines('M2 18L9 11L13 15L22 6M16 6H22V12', '#E0483E');

/** Leads from the search to a category of the shop. */
export const searchBanner = (category: string, colour: string): Picture => ({
  width: 360,
  height: 120,
  content: `<rect width="360" height="120" fill="${colour}"/>
    <g fill="#FFFFFF" opacity="0.15"><circle cx="320" cy="30" r="64"/><circle cx="270" cy="120" r="44"/></g>
    <g fill="#FFFFFF" font-family="sans-serif">
      <text x="20" y="54" font-size="20" font-weight="bold">${category}, from A to Z</text>
      <text x="20" y="80" font-size="13">See the whole range in the shop</text>
    </g>`,
});
