/*
 * Draws the pictures of the expert screens as SVG in the colour of the brand. The small functions
 * at the top each return a size and its content, and the feature binds them to fixed addresses
 * when the back end starts. The drawing itself waits for a request. The routes are built from the
 * same category and expert lists as the data, so a new entry there gets its picture without a
 * change here. The one exception to SVG is the animation at the end, which goes out as JSON.
 */
import { BRANDS } from '../../../data/brands.ts';
import { type Expert, EXPERTS } from '../../../data/experts.ts';
import { icon } from '../../../pictures/icons.ts';
import { escapeText, mix, type Picture, toSvg } from '../../../pictures/picture.ts';
import { typingStrip } from '../../../pictures/typingStrip.ts';
import type { Feature } from '../../../site.ts';
import { doctorAt } from '../community/questionPictures.ts';
import { EXPERT_CATEGORIES } from './expertCategories.ts';

const FONT = 'font-family="Helvetica, Arial, sans-serif"';

const tint = (colour: string) => mix(colour, '#FFFFFF', 0.14);

/**
 * SVG scales first and moves afterwards, so x and y aren't scaled themselves: with 27, 8 and 1.1
 * the icon's point (10, 10) lands on (38, 19). The `!` relies on the name having an icon.
 */
const iconAt = (name: string, colour: string, x: number, y: number, scale = 1) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${icon(name, colour)!.content}</g>`;

/**
 * The label needs escaping, because the "&" in "Skin & hair" would make the SVG invalid. At x 80
 * with a middle anchor it is centred in the width of 160.
 */
const categoryButton = (label: string, name: string, colour: string): Picture => ({
  width: 160,
  height: 160,
  content: `${iconAt(name, colour, 27, 8, 1.1)}
    <text x="80" y="148" text-anchor="middle" ${FONT} font-size="25" fill="#222222">${escapeText(label)}</text>`,
});

const tile = (name: string, colour: string): Picture => ({
  width: 320,
  height: 200,
  content: `<rect width="320" height="200" fill="${tint(colour)}"/>${iconAt(name, colour, 112, 52)}`,
});

const meet = ({ name, title, years }: Expert, colour: string): Picture => ({
  width: 640,
  height: 400,
  content: `<rect width="640" height="400" fill="${tint(colour)}"/>${doctorAt(40, 40, 200, name)}
    <g ${FONT} fill="#222222">
      <text x="40" y="305" font-weight="700" font-size="40">${name}</text>
      <text x="40" y="355" font-size="30">${title} for ${years} years</text>
    </g>`,
});

const askBanner = (colour: string): Picture => ({
  width: 750,
  height: 360,
  content: `<rect width="750" height="360" fill="${tint(colour)}"/>${iconAt('question', colour, 520, 94, 1.8)}
    <g ${FONT} fill="#222222">
      <text x="40" y="165" font-weight="700" font-size="52">Not urgent?</text>
      <text x="40" y="225" font-size="34">Ask a doctor for free</text>
    </g>`,
});

/** The app writes over it. */
const profileBanner = (colour: string): Picture => ({
  width: 720,
  height: 96,
  content: `<rect x="16" y="8" width="688" height="80" rx="16" fill="${colour}"/>`,
});

/**
 * A radius of 118 around the centre of a 240 square leaves a margin of 2 on each side.
 */
const noQuestions = (colour: string): Picture => ({
  width: 240,
  height: 240,
  content: `<circle cx="120" cy="120" r="118" fill="${tint(colour)}"/>${iconAt('question', colour, 48, 48, 1.5)}`,
});

/** For the experts, the search and the ways into the community. */
export const expertPictures: Feature = ({ pages, brand }) => {
  const { colour } = BRANDS[brand];
  // `draw` is called anew for each request, and an error in a drawing shows up only when its
  // address is asked for.
  const serve = (path: string, draw: () => Picture) =>
    pages.get(path, (c) => c.body(toSvg(draw()), 200, { 'content-type': 'image/svg+xml' }));

  // The name makes the address and `icon` the drawing: "skin-hair" is served as
  // category-skin-hair.svg with the icon "drop". `icon` is renamed here because the import already
  // has that name.
  for (const { name, label, icon: sign } of EXPERT_CATEGORIES) {
    serve(`/so/images/category-${name}.svg`, () => categoryButton(label, sign, colour));
  }
  for (const expert of EXPERTS) serve(`/so/images/meet-${expert.id}.svg`, () => meet(expert, colour));
  for (const sign of ['chat', 'question']) serve(`/so/images/tile-${sign}.svg`, () => tile(sign, colour));
  serve('/so/images/ask-banner.svg', () => askBanner(colour));
  serve('/so/images/profile-banner.svg', () => profileBanner(colour));
  // The address ends in .png, but like the others it is answered with SVG and the matching content
  // type.
  serve('/media/misc/others/EMPTY_QUESTION_x1nu92.png', () => noQuestions(colour));
  pages.get('/lottie-files/book-consultation.json', (c) => c.json(typingStrip(colour)));
};
