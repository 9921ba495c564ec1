/*
 * Draws a product's pack from its name, brand and colour. Words in the name choose the shape, and
 * a number made from the name chooses the colouring, so the same input gives the same picture. The
 * label's rectangle then steers the rest: the brand's mark is scaled to it, and the name is broken
 * into lines and sized to fit below the mark. All shapes share one square of 600 units.
 */
import type { Brand } from '../data/brands.ts';
import type { Picture } from './picture.ts';
import { escapeText, mix } from './picture.ts';
import { wordMark } from './wordMark.ts';

interface Pack {
  /** What a pack of this kind holds, as it shows in the product's name. */
  holds: RegExp;
  /**
   * This outline is used twice, once for the colour and once, joined to the closure, for the
   * shading.
   */
  body: string;
  /** Drawn in the second colour. */
  closure: string;
  /**
   * In the units of the body, and it should lie within it: the mark, the text and the small bar
   * are all placed by this rectangle.
   */
  label: { left: number; top: number; width: number; height: number };
}

/* Each stands on y = 520 in the middle of a square of 600. Earlier ones are preferred. */
const PACKS: readonly Pack[] = [
  {
    holds: /spray|mist|roll.on/,
    body: 'M250 196H350C376 200 390 218 390 242V500A20 20 0 0 1 370 520H230A20 20 0 0 1 210 500V242C210 218 224 200 250 196Z',
    closure: 'M256 92H344A14 14 0 0 1 358 106V184H242V106A14 14 0 0 1 256 92ZM250 184H350V198H250Z',
    label: { left: 210, top: 258, width: 180, height: 218 },
  },
  {
    holds: /face.?wash|gel|paste|sunscreen|ointment|cleanser/,
    body: 'M186 106H414L372 452H228Z',
    closure: 'M240 452H360V506A14 14 0 0 1 346 520H254A14 14 0 0 1 240 506ZM184 92H416V118H184Z',
    label: { left: 222, top: 160, width: 156, height: 226 },
  },
  {
    holds: /shampoo|conditioner|wash|lotion|soap|rinse/,
    body: 'M268 208H332C372 212 396 232 396 268V494A26 26 0 0 1 370 520H230A26 26 0 0 1 204 494V268C204 232 228 212 268 208Z',
    closure:
      'M262 174H338A6 6 0 0 1 344 180V212H256V180A6 6 0 0 1 262 174ZM291 128H309V176H291ZM226 100H326A12 12 0 0 1 338 112V130H246V142H226A8 8 0 0 1 218 134V108A8 8 0 0 1 226 100Z',
    label: { left: 204, top: 282, width: 192, height: 186 },
  },
  {
    holds: /oil|serum|drops|tonic|solution|essence/,
    body: 'M270 262H330C370 264 388 288 388 318V492A28 28 0 0 1 360 520H240A28 28 0 0 1 212 492V318C212 288 230 264 270 262Z',
    closure: 'M262 194H338A7 7 0 0 1 345 201V264H255V201A7 7 0 0 1 262 194ZM276 196V128A24 24 0 0 1 324 128V196Z',
    label: { left: 212, top: 330, width: 176, height: 148 },
  },
  {
    holds: /powder|protein|tea|mix|shake|salt/,
    body: 'M184 150H416C410 210 408 250 414 320C420 400 424 460 420 508A12 12 0 0 1 408 520H192A12 12 0 0 1 180 508C176 460 180 400 186 320C192 250 190 210 184 150Z',
    closure: 'M178 124H422V160H178Z',
    label: { left: 206, top: 212, width: 188, height: 226 },
  },
  {
    holds: /kit|strip|test|pack|pads|sachet|patch/,
    body: 'M176 160H400V520H176Z',
    closure: 'M400 160L440 142V502L400 520ZM176 160L216 142H440L400 160Z',
    label: { left: 176, top: 216, width: 224, height: 236 },
  },
  {
    holds: /cream|balm|butter|mask|wax|scrub|gumm|tablet|capsule|vitamin|resin/,
    body: 'M176 296H424A16 16 0 0 1 440 312V482A38 38 0 0 1 402 520H198A38 38 0 0 1 160 482V312A16 16 0 0 1 176 296Z',
    closure: 'M170 214H430A16 16 0 0 1 446 230V298H154V230A16 16 0 0 1 170 214Z',
    label: { left: 160, top: 326, width: 280, height: 146 },
  },
];

/** Adds the character codes up in a way that tells "ab" from "ba". */
const numberOf = (name: string) =>
  Array.from(name).reduce((sum, character) => (sum * 31 + character.codePointAt(0)!) % 9973, 7);

/** Up to three lines of about the same length, and the size at which they fit. */
function fitText(text: string, width: number, height: number): { lines: string[]; size: number } {
  const words = text.split(/\s+/).filter(Boolean);
  // Aims at one letter for every 15 units, but at no less than the longest word: a width of 152
  // gives 10, and "conditioner" raises it to 11.
  const longest = Math.max(Math.floor(width / 15), ...words.map((word) => word.length));
  const lines: string[] = [];
  for (const word of words) {
    const line = lines.at(-1);
    // The sum leaves out the space, so a line may pass the aim by up to two letters: with 10,
    // "hair" and "growth" join to 11.
    if (line !== undefined && line.length + word.length < longest + 2) lines[lines.length - 1] = `${line} ${word}`;
    else lines.push(word);
  }
  const longestLine = Math.max(...lines.map((line) => line.length));
  const shown = lines.slice(0, 3);
  // Takes a letter as 0.6 of the size in width, and with a line step of 1.2 the text fills at most
  // half the height. Two lines, the longest of 11 letters, on 152 by 218 allow 23.03 and 45.4, so
  // the size is 23.
  return { lines: shown, size: Math.floor(Math.min(25, width / longestLine / 0.6, height / shown.length / 2.4)) };
}

interface PicturedProduct {
  brand: Brand;
  name: string;
  /** The colour of the product's category. */
  colour: string;
}

/** The pack of a product, always the same for the same name. */
export function product({ brand, name, colour }: PicturedProduct): Picture {
  const number = numberOf(name);
  // The first match wins, so "face wash" gets the tube before the bottle that looks for "wash".
  // Without a match the number picks a shape. The patterns need to stay without the g flag, which
  // would make test remember its last position.
  const pack = PACKS.find(({ holds }) => holds.test(name.toLowerCase())) ?? PACKS[number % PACKS.length]!;
  const { left, top, width, height } = pack.label;

  const ink = mix(colour, '#10203A', 0.55);
  const light = mix(colour, '#FFFFFF', 0.22);
  // In all three sets the label is white or light, so the dark ink of mark and name stands out on
  // it.
  const [body, closure, label] = [
    ['#FFFFFF', colour, light],
    [colour, '#FFFFFF', '#FFFFFF'],
    [ink, colour, light],
  ][number % 3]!;

  const mark = wordMark(brand, ink);
  // The smaller ratio keeps the mark's proportion inside a box of at most 100 by 26. On a label of
  // 180, a mark of 300 by 60 is scaled by 0.3 to 90 by 18.
  const markScale = Math.min(Math.min(width / 2, 100) / mark.width, 26 / mark.height);
  // Leaves 14 units free on either side of the name.
  const { lines, size } = fitText(name, width - 28, height);
  const middle = left + width / 2;
  // Centres the baselines 20 below the label's middle, which leaves room for the mark. With top
  // 258, height 218 and two lines of size 23 they fall on 373.2 and 400.8.
  const firstLine = top + height / 2 + 20 - ((lines.length - 1) * size * 1.2) / 2;

  // The shading comes after the label, so the label looks curved with the pack, while mark and
  // name are painted later and stay flat.
  return {
    width: 600,
    height: 600,
    content: `
      <defs>
        <linearGradient id="round"><stop offset="0" stop-color="#10203A" stop-opacity="0.2"/><stop offset="0.2" stop-color="#FFFFFF" stop-opacity="0.3"/><stop offset="0.45" stop-color="#FFFFFF" stop-opacity="0"/><stop offset="1" stop-color="#10203A" stop-opacity="0.22"/></linearGradient>
      </defs>
      <rect width="600" height="600" fill="${mix(colour, '#FFFFFF', 0.14)}"/>
      <circle cx="300" cy="300" r="226" fill="${mix(colour, '#FFFFFF', 0.24)}"/>
      <ellipse cx="300" cy="520" rx="170" ry="14" fill="${ink}" fill-opacity="0.25"/>
      <path d="${pack.body}" fill="${body}"/>
      <rect x="${left}" y="${top}" width="${width}" height="${height}" fill="${label}"/>
      <path d="${pack.closure}" fill="${closure}"/>
      <path d="${pack.body}${pack.closure}" fill="url(#round)"/>
      <g transform="translate(${middle - (mark.width * markScale) / 2} ${top + 16}) scale(${markScale})">${mark.content}</g>
      <g fill="${ink}" font-family="Figtree, Helvetica, Arial, sans-serif" font-weight="700" font-size="${size}" text-anchor="middle">
        ${lines.map((line, i) => `<text x="${middle}" y="${firstLine + i * size * 1.2}">${escapeText(line)}</text>`).join('')}
      </g>
      <rect x="${middle - 18}" y="${top + height - 18}" width="36" height="4" rx="2" fill="${colour}"/>
    `,
  };
}
