import type { Picture } from './picture.ts';
import { mix } from './picture.ts';

/** The bottom bar's sign of the coach: a seedling. */
export const coachMark = (colour: string, fill: string): Picture => ({
  width: 96,
  height: 96,
  content: `
    <g fill="${fill}" stroke="${colour}" stroke-width="7" stroke-linejoin="round" stroke-linecap="round">
      <path d="M48 84V46"/>
      <path d="M48 46C48 24 62 14 84 14C84 36 70 46 48 46Z"/>
      <path d="M48 62C48 44 34 34 13 34C13 54 28 62 48 62Z"/>
    </g>
  `,
});

/** Rising bars. The left half stays free for the title that the app lays over it. */
export const habitBanner = (colour: string): Picture => ({
  width: 1080,
  height: 400,
  content: `
    <rect width="1080" height="400" fill="${mix(colour, '#FFFFFF', 0.14)}"/>
    ${[130, 190, 270]
      .map(
        (height, bar) =>
          `<rect x="${702 + bar * 62}" y="${400 - height}" width="44" height="${height + 20}" rx="14" fill="${mix(colour, '#FFFFFF', 0.45 + bar * 0.22)}"/>`,
      )
      .join('')}
  `,
});

export const foldArrow = (towards: 'up' | 'down'): Picture => ({
  width: 48,
  height: 32,
  content: `<path d="${towards === 'up' ? 'M12 22L24 10L36 22' : 'M12 10L24 22L36 10'}" fill="none" stroke="#333333" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>`,
});
