import type { Picture } from './picture.ts';
import { escapeText, mix } from './picture.ts';

const FONT = 'font-family="Figtree, Helvetica, Arial, sans-serif"';

const inset = (picture: Picture, x: number, y: number, size: number) =>
  `<svg x="${x}" y="${y}" width="${size}" height="${size}" viewBox="0 0 ${picture.width} ${picture.height}">${picture.content}</svg>`;

/** As wide as a product's gallery, on the ground of the pack's own picture. */
const slide = (colour: string, content: string): Picture => ({
  width: 800,
  height: 600,
  content: `<rect width="800" height="600" fill="${mix(colour, '#FFFFFF', 0.14)}"/>${content}`,
});

export const packSlide = (pack: Picture, colour: string): Picture => slide(colour, inset(pack, 100, 0, 600));

/** A few short facts beside the pack. */
export function factsSlide(pack: Picture, colour: string, heading: string, facts: readonly string[]): Picture {
  const lines = facts.map((fact, index) => {
    const y = 280 + index * 64;
    const size = Math.min(30, Math.floor(640 / fact.length));
    return `<circle cx="410" cy="${y - 10}" r="7" fill="${colour}"/><text x="430" y="${y}" font-size="${size}">${escapeText(fact)}</text>`;
  });
  return slide(
    colour,
    `${inset(pack, -40, 65, 470)}
    <g ${FONT} fill="${mix(colour, '#10203A', 0.5)}">
      <text x="402" y="200" font-size="46" font-weight="700">${escapeText(heading)}</text>${lines.join('')}
    </g>`,
  );
}

/** The first picture of a customer's video. Its middle fits an upright tile and a wide one. */
export const reelCover = (face: Picture, pack: Picture, colour: string): Picture => ({
  width: 600,
  height: 600,
  content: `<rect width="600" height="600" fill="${mix(colour, '#10203A', 0.6)}"/>
    <clipPath id="face"><circle cx="300" cy="215" r="75"/></clipPath>
    <g clip-path="url(#face)"><rect width="600" height="600" fill="#FFFFFF"/>${inset(face, 225, 140, 150)}</g>
    <clipPath id="pack"><circle cx="300" cy="395" r="62"/></clipPath><g clip-path="url(#pack)">${inset(pack, 238, 333, 124)}</g>`,
});
