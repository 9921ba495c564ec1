import { range } from 'es-toolkit';

import { mix, type Picture } from './picture.ts';

/** `bend` is how far the mouth's middle lies under its corners. */
const face = (bend: number, colour: string): Picture => ({
  width: 96,
  height: 96,
  content: `<circle cx="48" cy="48" r="46" fill="${colour}"/>
    <path d="M35 38v4M61 38v4M32 ${63 - bend / 3}q16 ${bend} 32 0" fill="none" stroke="#3D2E12" stroke-width="6" stroke-linecap="round"/>`,
});

const STAR = 'M24 3L30.5 17L45.5 18.8L34.4 29.2L37.3 44L24 36.6L10.7 44L13.6 29.2L2.5 18.8L17.5 17Z';

/** The better the night, from 0 to 4, the clearer its sky and the more stars. */
function night(quality: number, colour: string): Picture {
  const sky = mix(mix(colour, '#101838', 0.35), '#9AA0AE', 0.2 + quality * 0.2);
  const stars = range(quality * 4).map(
    (at) =>
      `<path d="${STAR}" fill="#FFE9A8" transform="translate(${20 + ((at * 83) % 310)} ${12 + ((at * 47) % 140)}) scale(.3)"/>`,
  );
  return {
    width: 360,
    height: 240,
    content: `<rect width="360" height="240" fill="${sky}"/>${stars.join('')}
      <path d="M190 55A52 52 0 1 0 228 132A44 44 0 0 1 190 55Z" fill="#FFE9A8"/>
      <path d="M0 240V200Q90 160 180 200T360 190V240Z" fill="${mix(sky, '#000000', 0.7)}"/>`,
  };
}

/** It spills over its own frame, so that it fills a box of any proportion. */
const wash = (colour: string): Picture => ({
  width: 360,
  height: 240,
  content: `<rect x="-500" y="-500" width="1360" height="1240" fill="${mix(colour, '#FFFFFF', 0.12)}"/>`,
});

/** Of the pop-ups, the nudge and the rating prompt, by their files. */
export const overlayPictures = (colour: string): Record<string, () => Picture> => ({
  'face-glad': () => face(18, '#FFD45C'),
  'face-even': () => face(0, '#FFE3A1'),
  'face-sad': () => face(-14, '#F6B79B'),
  'gold-star': () => ({ width: 48, height: 48, content: `<path d="${STAR}" fill="#F5B524"/>` }),
  wash: () => wash(colour),
  ...Object.fromEntries(range(5).map((quality) => [`night-${quality}`, () => night(quality, colour)])),
});
