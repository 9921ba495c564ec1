import type { Picture } from './picture.ts';
import { mix } from './picture.ts';

const sign = (lines: string, colour: string): Picture => ({
  width: 24,
  height: 24,
  content: `<path d="${lines}" fill="none" stroke="${colour}" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round"/>`,
});

export const chevron = (): Picture => sign('M15 5L8 12L15 19', '#212121');

export const shield = (): Picture =>
  sign('M12 3L20 6V12C20 16.5 16.5 19.8 12 21C7.5 19.8 4 16.5 4 12V6ZM8.5 12L11 14.5L15.5 9.5', '#198775');

export const truck = (colour: string): Picture =>
  sign('M4 17H2V5H15V17H9M15 9H19L22 13V17H21M16 17H15M4 17A2.5 2.5 0 1 0 4 16.9M16 17A2.5 2.5 0 1 0 16 16.9', colour);

/** An address book with nothing in it. */
export function noAddresses(colour: string): Picture {
  const shade = (share: number) => mix(colour, '#FFFFFF', share);
  return {
    width: 240,
    height: 200,
    content: `
      <circle cx="120" cy="100" r="92" fill="${shade(0.1)}"/>
      <rect x="72" y="36" width="100" height="128" rx="12" fill="#FFFFFF" stroke="${colour}" stroke-width="4"/>
      <path d="M64 66H80M64 100H80M64 134H80" stroke="${colour}" stroke-width="5" stroke-linecap="round"/>
      <path d="M124 110C108 92 104 85 104 76A20 20 0 0 1 144 76C144 85 140 92 124 110Z" fill="${shade(0.62)}"/>
      <circle cx="124" cy="76" r="7" fill="#FFFFFF"/>
      <path d="M100 128H148M108 143H140" stroke="${shade(0.3)}" stroke-width="5" stroke-linecap="round" stroke-dasharray="1 9"/>
    `,
  };
}
