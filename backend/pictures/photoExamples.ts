/*
 * Draws sample photos for a customer to follow, along with an arrow and a banner. The samples are
 * put together from shared pieces: a square ground, a head, hair, a beard and groups of spots.
 * They are stored as functions, so a drawing is made when its entry is called. The banner borrows
 * a portrait and cuts it to a circle.
 */
import { portrait } from './people.ts';
import { mix, type Picture } from './picture.ts';

/**
 * Also serves to uncover: painted over hair it makes the bare crown and the gap in the beard.
 */
const SKIN = '#DDA77B';
const HAIR = '#2B1F1A';

/**
 * What reaches beyond the 200 units is cut off by the frame, which the enlarged chin relies on.
 */
const square = (content: string): Picture => ({
  width: 200,
  height: 200,
  content: `<rect width="200" height="200" fill="#E6EEF5"/>${content}`,
});

/**
 * Calling it twice with the same places and a smaller radius gives spots with a light middle, as
 * for acne.
 */
const spots = (radius: number, colour: string, ...places: [number, number][]) =>
  places.map(([x, y]) => `<circle cx="${x}" cy="${y}" r="${radius}" fill="${colour}"/>`).join('');

/**
 * The extra markup goes over skin and eyes but under the mouth, so a beard can't hide the mouth.
 */
const face = (over: string) => `
  <path d="M30 200C34 160 166 160 170 200Z" fill="#5B6B7B"/><path d="M84 140H116V172C116 184 84 184 84 172Z" fill="${SKIN}"/>
  <ellipse cx="100" cy="92" rx="50" ry="62" fill="${SKIN}"/>${spots(4, HAIR, [80, 90], [120, 90])}${over}
  <path d="M86 124C94 131 106 131 114 124" fill="none" stroke="#FFFFFF" stroke-width="4" stroke-linecap="round"/>`;

const FULL_HAIR = `<path d="M49 88C40 10 160 10 151 88C142 52 58 52 49 88Z" fill="${HAIR}"/>`;
/**
 * The chin sample doubles the head and moves it by (-100, -160), so the bare spot at (72, 132)
 * lands on (44, 104) with a radius of 14.
 */
const BEARD = `<path d="M50 98C52 180 148 180 150 98C140 122 126 110 100 110S60 122 50 98Z" fill="${HAIR}"/>`;

/** What a doctor would like to see on a photo. */
export const PHOTO_EXAMPLES: Readonly<Record<string, () => Picture>> = {
  'example-crown': () =>
    square(`${spots(11, SKIN, [38, 104], [162, 104], [100, 28])}<ellipse cx="100" cy="102" rx="62" ry="74" fill="${HAIR}"/>
      <circle cx="100" cy="120" r="34" fill="${SKIN}" opacity="0.4"/><circle cx="100" cy="120" r="22" fill="${SKIN}"/>`),
  'example-hair-line': () =>
    square(
      face(
        `<path d="M49 90C44 60 54 44 68 38C70 56 58 66 49 90ZM151 90C156 60 146 44 132 38C130 56 142 66 151 90ZM80 33Q100 22 120 33Q100 58 80 33Z" fill="${HAIR}"/>`,
      ),
    ),
  'example-face': () =>
    square(face(FULL_HAIR + spots(2.5, '#FFF4E0', [68, 108], [76, 114], [128, 106], [134, 114], [98, 72], [108, 76]))),
  'example-acne': () =>
    square(
      `<rect width="200" height="200" fill="${SKIN}"/>${spots(11, '#C9665A', [56, 60], [128, 84], [84, 138], [152, 150])}${spots(4, '#F6DDC8', [56, 60], [128, 84], [84, 138], [152, 150])}`,
    ),
  'example-beard': () => square(face(FULL_HAIR + BEARD)),
  'example-chin': () =>
    square(`<g transform="translate(-100 -160) scale(2)">${face(BEARD + spots(7, SKIN, [72, 132]))}</g>`),
};

export const upArrow = (): Picture => ({
  width: 24,
  height: 24,
  content:
    '<path d="M4 16L12 8L20 16" fill="none" stroke="#333333" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/>',
});

/** A doctor above the room for two lines of text. */
export const assessmentBanner = (colour: string): Picture => ({
  width: 720,
  height: 464,
  content: `
    <rect width="720" height="464" fill="${mix(colour, '#FFFFFF', 0.7)}"/>
    <g fill="#FFFFFF" opacity="0.15"><circle cx="70" cy="90" r="150"/><circle cx="680" cy="300" r="180"/></g>
    <defs><clipPath id="face"><circle cx="200" cy="200" r="200"/></clipPath></defs>
    <g transform="translate(240 36) scale(0.6)" clip-path="url(#face)"><rect width="400" height="400" fill="#FFFFFF"/>${portrait('dr-ananya-rao').content}</g>`,
});
