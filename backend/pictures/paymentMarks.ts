/*
 * Draws the small pictures of a payment page: name plates, the back of a card, a magnifier and a
 * phone with a clock. The plates are looked up by key and can be missing; the other pictures are
 * always returned.
 */
import type { Picture } from './picture.ts';
import { mix } from './picture.ts';

/** Plain name plates stand in for the marks of card brands and banks. */
const PLATES: Readonly<Record<string, readonly [name: string, colour: string]>> = {
  visa: ['VISA', '#1F3A93'],
  master: ['MC', '#C8442B'],
  rupay: ['RuPay', '#0B7A4B'],
  amex: ['AMEX', '#2474B5'],
  sodexo: ['Meal', '#6B3FA0'],
  hdfc: ['HDFC', '#174A8B'],
  icici: ['ICICI', '#B8501E'],
  sbi: ['SBI', '#1F7FB8'],
  axis: ['AXIS', '#8E1F4B'],
  cred: ['CRED', '#1A1A1A'],
};

/**
 * Keys are matched exactly, so "visa" gives a plate and "VISA" gives undefined. The name goes into
 * the markup as it stands, so an entry must be written without characters such as "&" or "<".
 */
export function namePlate(key: string): Picture | undefined {
  // Keeps inherited names such as "toString" from being unpacked as a plate.
  if (!Object.hasOwn(PLATES, key)) return undefined;
  const [name, colour] = PLATES[key]!;
  return {
    width: 80,
    height: 56,
    content: `
      <rect width="80" height="56" rx="8" fill="${colour}"/>
      <text x="40" y="36" text-anchor="middle" font-family="sans-serif" font-size="21" font-weight="700" fill="#FFFFFF">${name}</text>
    `,
  };
}

/** The back of a card, with the place of its code. */
export const plainCard = (): Picture => ({
  width: 80,
  height: 56,
  content: `
    <rect width="80" height="56" rx="8" fill="#D5D9DE"/>
    <rect y="10" width="80" height="10" fill="#7C848D"/>
    <rect x="8" y="30" width="64" height="14" rx="2" fill="#FFFFFF"/>
    <path d="M52 37H68" stroke="#4A5159" stroke-width="4" stroke-linecap="round" stroke-dasharray="0 7"/>
  `,
});

/**
 * The lens is one arc that ends 0.1 short of its start. SVG leaves out an arc whose two ends are
 * the same point, so closing the gap would make the lens disappear.
 */
export const magnifier = (): Picture => ({
  width: 24,
  height: 24,
  content:
    '<path d="M16 16L21 21M3 10.5A7.5 7.5 0 1 0 3 10.4" fill="none" stroke="#666666" stroke-width="1.8" stroke-linecap="round"/>',
});

/** A phone on which a request waits. */
export const waitingPhone = (colour: string): Picture => ({
  width: 200,
  height: 200,
  content: `
    <circle cx="100" cy="100" r="88" fill="${mix(colour, '#FFFFFF', 0.1)}"/>
    <rect x="66" y="36" width="68" height="128" rx="12" fill="#FFFFFF" stroke="${colour}" stroke-width="4"/>
    <circle cx="100" cy="92" r="22" fill="${colour}"/>
    <path d="M100 80V93L109 99" fill="none" stroke="#FFFFFF" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>
    <path d="M90 150H110" stroke="${colour}" stroke-width="4" stroke-linecap="round"/>
  `,
});
