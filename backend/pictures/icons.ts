import type { Picture } from './picture.ts';

interface Icon {
  /** White lines in a square of 96. */
  lines: string;
  /** In place of the brand's colour. */
  colour?: string;
}

const ICONS: Readonly<Record<string, Icon>> = {
  parcel: { lines: 'M26 38L48 27L70 38V60L48 71L26 60ZM26 38L48 49L70 38M48 49V71M37 32.5L59 43.5' },
  late: { lines: 'M48 28V50L62 58', colour: '#D9822B' },
  arrived: { lines: 'M30 50L43 62L67 36', colour: '#2E9B63' },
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
  tips: { lines: 'M40 58C32 52 32 30 48 30S64 52 56 58ZM41 68H55' },
};

/** "basket" is a round picture, "basket-line" the white lines alone. Nothing for a name without a drawing. */
export function icon(name: string, brandColour: string): Picture | undefined {
  const key = name.replace(/-line$/, '');
  if (!Object.hasOwn(ICONS, key)) return undefined;
  const { lines, colour = brandColour } = ICONS[key]!;
  const path = `<path d="${lines}" fill="none" stroke="#FFFFFF" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"/>`;
  return key === name
    ? { width: 96, height: 96, content: `<circle cx="48" cy="48" r="46" fill="${colour}"/>${path}` }
    : { width: 56, height: 56, content: `<g transform="translate(-20 -20)">${path}</g>` };
}
