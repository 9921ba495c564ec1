import type { Picture } from './picture.ts';
import { escapeText, mix } from './picture.ts';

const FONT = 'font-family="Figtree, Helvetica, Arial, sans-serif"';

/** A category to shop in: its name over the pack of one of its products. */
export const categoryTile = (name: string, colour: string, pack: Picture): Picture => ({
  width: 312,
  height: 408,
  content: `
    <rect width="312" height="408" fill="${mix(colour, '#FFFFFF', 0.14)}"/>
    <g transform="translate(-24 70) scale(0.6)">${pack.content}</g>
    <text x="156" y="58" ${FONT} font-weight="700" font-size="36" text-anchor="middle" fill="${mix(colour, '#10203A', 0.55)}">${escapeText(name)}</text>
  `,
});

/** What a customer says, beside the face. */
export const testimonial = (lines: readonly string[], name: string, colour: string, face: Picture): Picture => ({
  width: 600,
  height: 600,
  content: `
    <rect width="600" height="600" fill="${mix(colour, '#FFFFFF', 0.14)}"/>
    <text x="48" y="150" font-family="Georgia, serif" font-size="170" fill="${mix(colour, '#FFFFFF', 0.5)}">“</text>
    <g ${FONT} font-weight="700" font-size="40" fill="${mix(colour, '#10203A', 0.5)}">
      ${lines.map((line, index) => `<text x="52" y="${190 + index * 54}">${escapeText(line)}</text>`).join('')}
    </g>
    <svg x="52" y="440" width="108" height="108" viewBox="0 0 ${face.width} ${face.height}">${face.content}</svg>
    <text x="184" y="506" ${FONT} font-size="34" fill="#444444">${escapeText(name)}</text>
  `,
});

/** Two lines beside a pack. The lower third stays free for the button that the app lays over it. */
export const shopBanner = ([headline, line]: readonly [string, string], colour: string, pack: Picture): Picture => ({
  width: 820,
  height: 400,
  content: `
    <rect width="820" height="400" fill="${mix(colour, '#FFFFFF', 0.14)}"/>
    <g transform="translate(560 0) scale(0.42)">${pack.content}</g>
    <g ${FONT} fill="${mix(colour, '#10203A', 0.55)}">
      <text x="48" y="108" font-weight="700" font-size="56">${escapeText(headline)}</text>
      <text x="48" y="168" font-size="38">${escapeText(line)}</text>
    </g>
  `,
});
