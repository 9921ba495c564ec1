import { BRANDS } from '../../../data/brands.ts';
import { fileNameOf } from '../../../data/experts.ts';
import { portrait } from '../../../pictures/people.ts';
import { mix, type Picture, toSvg } from '../../../pictures/picture.ts';
import type { Feature } from '../../../site.ts';

export function doctorAt(x: number, y: number, size: number, name = 'Dr. Ananya Rao'): string {
  const { width, content } = portrait(fileNameOf(name));
  return `<clipPath id="round"><circle cx="${width / 2}" cy="${width / 2}" r="${width / 2}"/></clipPath>
    <g transform="translate(${x} ${y}) scale(${size / width})"><g clip-path="url(#round)">${content}</g></g>`;
}

const feedBanner = (colour: string): Picture => ({
  width: 750,
  height: 360,
  content: `<rect width="750" height="360" fill="${colour}"/>${doctorAt(490, 70, 220)}
    <g font-family="Helvetica, Arial, sans-serif" fill="#FFFFFF">
      <text x="40" y="140" font-weight="700" font-size="52">Talk to a doctor</text>
      <text x="40" y="200" font-weight="700" font-size="52">today</text>
      <text x="40" y="262" font-size="30">See who is online now</text>
    </g>`,
});

/** The app writes over its left part. */
const questionFooter = (colour: string): Picture => ({
  width: 800,
  height: 200,
  content: `<rect width="800" height="200" fill="${mix(colour, '#FFFFFF', 0.14)}"/>${doctorAt(620, 25, 150)}`,
});

export const questionPictures: Feature = ({ pages, brand }) => {
  for (const [file, draw] of Object.entries({ 'feed-banner': feedBanner, 'question-footer': questionFooter })) {
    pages.get(`/so/images/${file}.svg`, (c) =>
      c.body(toSvg(draw(BRANDS[brand].colour)), 200, { 'content-type': 'image/svg+xml' }),
    );
  }
};
