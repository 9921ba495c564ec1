import { portrait } from './people.ts';
import { mix, type Picture } from './picture.ts';

export const stethoscope = (colour: string, fill: string): Picture => ({
  width: 96,
  height: 96,
  content: `
    <g fill="none" stroke="${colour}" stroke-width="7" stroke-linecap="round" stroke-linejoin="round">
      <path d="M22 13H15V34A19 19 0 0 0 53 34V13H46M34 53V63A20 20 0 0 0 74 63V54"/>
      <circle cx="74" cy="43" r="10" fill="${fill}"/>
    </g>
  `,
});

export const consultBanner = (colour: string): Picture => ({
  width: 1200,
  height: 400,
  content: `
    <rect width="1200" height="400" fill="${mix(colour, '#FFFFFF', 0.14)}"/>
    <g transform="translate(800 0)">${portrait('dr-ananya-rao').content}</g>
    <g font-family="Figtree, Helvetica, Arial, sans-serif" fill="${mix(colour, '#10203A', 0.55)}">
      <text x="60" y="185" font-weight="700" font-size="76">Talk to a doctor</text>
      <text x="60" y="265" font-size="48">Free, private, from home</text>
    </g>
  `,
});
