/*
 * Turns the name of a symbol into a small white line drawing, either on a coloured disc or bare.
 * The name is first cut down to a key of the table, then the lines found there are wrapped in one
 * of two frames. A name that leads to no entry gives undefined, so callers must be ready for that.
 * The ticked box stands apart from the table and takes just a colour. Nothing is kept between
 * calls.
 */
import type { Picture } from './picture.ts';

/**
 * The path is stroked and not filled, so a closed shape shows as an outline.
 */
interface Icon {
  /** White lines in a square of 96. */
  lines: string;
  /** In place of the brand's colour. */
  colour?: string;
}

/**
 * Lines should stay between 20 and 76 on both axes, because the bare variants cut away everything
 * outside that window. A step of 0.1, as in "M40 40H40.1", becomes a round dot through the round
 * line ends.
 */
const ICONS: Readonly<Record<string, Icon>> = {
  parcel: { lines: 'M26 38L48 27L70 38V60L48 71L26 60ZM26 38L48 49L70 38M48 49V71M37 32.5L59 43.5' },
  late: { lines: 'M48 28V50L62 58', colour: '#D9822B' },
  arrived: { lines: 'M30 50L43 62L67 36', colour: '#2E9B63' },
  dot: { lines: '' },
  close: { lines: 'M34 34L62 62M62 34L34 62', colour: '#333333' },
  'close-red': { lines: 'M34 34L62 62M62 34L34 62', colour: '#DF555B' },
  chat: { lines: 'M28 32H68V58H50L38 69V58H28ZM39 45H57' },
  call: {
    lines: 'M36 28L43 40L38 46C41 53 44 56 51 59L57 54L69 61C69 66 64 70 59 69C42 66 30 54 27 37C26 32 31 28 36 28Z',
    colour: '#2E9B63',
  },
  basket: { lines: 'M27 42H69L63 66H33ZM37 42L45 28M59 42L51 28' },
  gift: {
    lines:
      'M30 46H66V69H30ZM26 36H70V46H26ZM48 36V69M48 36C36 36 34 24 41 25C46 26 48 36 48 36C48 36 50 26 55 25C62 24 60 36 48 36',
  },
  test: { lines: 'M34 28H62V69H34ZM42 39H54M42 49H54M42 59H50' },
  edit: { lines: 'M31 65L33 54L57 30L66 39L42 63ZM52 35L61 44' },
  wallet: { lines: 'M28 34H68V64H28ZM68 44H54V54H68' },
  back: { lines: 'M68 48H29M44 32L28 48L44 64' },
  prescription: { lines: 'M35 64V30H46C57 30 57 47 46 47H35M45 47L63 68M63 52L48 68' },
  tag: { lines: 'M29 29H48L69 50L50 69L29 48ZM40 40H40.1' },
  play: { lines: 'M39 31L66 48L39 65Z', colour: '#333333' },
  video: { lines: 'M24 34H57V62H24ZM57 44L72 36V60L57 52' },
  eye: { lines: 'M24 48C36 28 60 28 72 48C60 68 36 68 24 48ZM43 48A5 5 0 1 0 53 48A5 5 0 1 0 43 48' },
  share: { lines: 'M48 56V26M37 36L48 25L59 36M30 50V68H66V50', colour: '#333333' },
  volume: { lines: 'M26 41H35L48 30V66L35 55H26ZM57 40C61 45 61 51 57 56M65 33C73 42 73 54 65 63', colour: '#333333' },
  mute: { lines: 'M26 41H35L48 30V66L35 55H26ZM58 41L72 55M72 41L58 55', colour: '#333333' },
  leaf: { lines: 'M33 62C28 40 46 28 68 29C69 52 55 67 33 62ZM27 69L53 43' },
  drop: { lines: 'M48 25C58 39 64 46 64 54A16 16 0 0 1 32 54C32 46 38 39 48 25Z' },
  download: { lines: 'M48 28V56M36 45L48 57L60 45M32 67H64' },
  previous: { lines: 'M54 30L36 48L54 66', colour: '#333333' },
  next: { lines: 'M42 30L60 48L42 66', colour: '#333333' },
  'no-previous': { lines: 'M54 30L36 48L54 66', colour: '#BDBDBD' },
  'no-next': { lines: 'M42 30L60 48L42 66', colour: '#BDBDBD' },
  card: { lines: 'M25 33H71V63H25ZM25 43H71M33 54H43' },
  bank: { lines: 'M27 41L48 27L69 41ZM34 48V60M48 48V60M62 48V60M28 67H68' },
  upi: { lines: 'M33 29L50 48L33 67ZM52 31L67 48L52 65' },
  phone: { lines: 'M36 25H60V71H36ZM45 63H51' },
  calendar: { lines: 'M29 33H67V68H29ZM29 44H67M39 27V35M57 27V35' },
  cash: { lines: 'M36 30H61M36 40H61M41 30C56 30 56 51 37 51L55 68' },
  person: { lines: 'M39 37A9 9 0 1 0 57 37A9 9 0 1 0 39 37M30 68C32 51 64 51 66 68' },
  pin: { lines: 'M48 71C38 59 33 52 33 42A15 15 0 0 1 63 42C63 52 58 59 48 71ZM48 42H48.1' },
  question: { lines: 'M37 39C37 25 59 25 59 38C59 47 48 46 48 56M48 68H48.1' },
  lock: { lines: 'M32 44H64V69H32ZM38 44V36C38 23 58 23 58 36V44M48 53V60' },
  'thumbs-up': { lines: 'M27 46V67M36 46L46 26C54 26 53 35 51 42H68L64 67H36Z' },
  mail: { lines: 'M26 33H70V63H26ZM26 35L48 51L70 35' },
  tips: { lines: 'M40 58C32 52 32 30 48 30S64 52 56 58ZM41 68H55' },
};

/** "basket" is a round picture, "basket-line" the white lines alone, "basket-faint" those as a watermark. Nothing for a name without a drawing. */
export function icon(name: string, brandColour: string): Picture | undefined {
  // Takes off one suffix at the very end: "basket-line" becomes "basket", while "no-previous"
  // stays whole.
  const key = name.replace(/-(line|faint)$/, '');
  // Looks at the table's own keys, since a plain lookup of "constructor" would find what each
  // object inherits.
  if (!Object.hasOwn(ICONS, key)) return undefined;
  // The brand's colour steps in where an entry has none: "late" stays orange under any brand,
  // "basket" follows the brand.
  const { lines, colour = brandColour } = ICONS[key]!;
  const path = `<path d="${lines}" fill="none" stroke="#FFFFFF" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"/>`;
  // An unchanged name means that no suffix was taken off, so the disc is drawn. Otherwise the
  // drawing moves by 20 into a frame of 56, which puts its middle from (48, 48) to (28, 28).
  return key === name
    ? { width: 96, height: 96, content: `<circle cx="48" cy="48" r="46" fill="${colour}"/>${path}` }
    : {
        width: 56,
        height: 56,
        content: `<g transform="translate(-20 -20)" opacity="${name.endsWith('-faint') ? 0.15 : 1}">${path}</g>`,
      };
}

/**
 * The tick is drawn in the box's own 16 units, so both scale together.
 */
export const tickedBox = (brandColour: string): Picture => ({
  width: 16,
  height: 16,
  content: `<rect width="16" height="16" rx="4" fill="${brandColour}"/>
    <path d="M4 8.5L7 11L12 5" fill="none" stroke="#FFFFFF" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>`,
});
