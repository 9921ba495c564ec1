/*
 * Draws faces whose looks follow from the name alone. The name is added up to a number, which
 * picks skin, clothes and in part the hair from short lists, so nothing has to be stored. A group
 * is made of three such portraits, each cut to a circle.
 */
import type { Picture } from './picture.ts';

/**
 * Length and order matter here and in the clothes: a change gives known names another look.
 * "kavita" adds up to 640, which picks the first of four skins and the first of five clothes.
 */
const SKINS = ['#C98E63', '#A9704A', '#DDA77B', '#8D5A3B'];
const CLOTHES = ['#4A90DA', '#5BB47F', '#EC9556', '#8275D0', '#D47798'];
const HAIR = '#2B1F1A';

/* Hair behind and over a face whose middle is at (200, 170). */
const LONG = {
  behind: 'M112 300C96 200 104 84 200 84S304 200 288 300Z',
  fringe: 'M136 158C140 112 168 94 200 94S260 112 264 158C240 150 214 134 200 112C186 134 160 150 136 158Z',
};
const BUN = {
  behind: 'M170 76A30 30 0 0 1 230 76A30 30 0 0 1 170 76M122 160A78 78 0 0 1 278 160A78 78 0 0 1 122 160',
  fringe: 'M136 156C138 116 166 94 200 94S262 116 264 156C236 146 222 128 212 116C196 136 166 152 136 156Z',
};
const SHORT = {
  behind: 'M126 176C116 96 152 78 200 78S284 96 274 176Z',
  fringe: 'M134 152C138 108 166 94 200 94S262 108 266 152C256 134 244 126 200 126S144 134 134 152Z',
};

/**
 * The order of letters doesn't count: "ab" and "ba" both give 195.
 */
const numberOf = (name: string) => Array.from(name).reduce((sum, character) => sum + character.codePointAt(0)!, 0);

/** The same face for the same name, such as "kavita". Who is called "dr-kavita-rao" wears a white coat. */
export function portrait(name: string, { isCutOut = false } = {}): Picture {
  const number = numberOf(name);
  const of = <T>(list: readonly T[]) => list[number % list.length]!;
  // Tests the end of the first word after an optional "dr-", in lower case: "kavita" and
  // "farah-khan" match, "rohan" doesn't.
  const isWoman = /^(?:dr-)?[a-z]*(?:a|i|ah)(?:-|$)/.test(name);
  const hair = isWoman ? of([LONG, BUN]) : SHORT;
  const clothes = of(CLOTHES);
  const coat = `
    <path d="M52 400C56 312 112 284 166 276L200 330L234 276C288 284 344 312 348 400Z" fill="#FFFFFF"/>
    <path d="M148 282C146 330 152 350 176 352M252 282C254 316 250 334 244 346" fill="none" stroke="#5B6B7B" stroke-width="6" stroke-linecap="round"/>
    <circle cx="244" cy="354" r="10" fill="#5B6B7B"/>`;
  // Back hair comes first and the fringe after the head, so that the face sits between them.
  return {
    width: 400,
    height: 400,
    content: `
      <rect width="400" height="400" fill="${clothes}" fill-opacity="${isCutOut ? 0 : 0.25}"/>
      <path d="${hair.behind}" fill="${HAIR}"/>
      <path d="M52 400C56 312 112 284 166 276H234C288 284 344 312 348 400Z" fill="${clothes}"/>
      <path d="M172 214H228V276C228 304 172 304 172 276Z" fill="${of(SKINS)}"/>
      ${name.startsWith('dr-') ? coat : ''}
      <ellipse cx="200" cy="170" rx="62" ry="72" fill="${of(SKINS)}"/>
      <path d="${hair.fringe}" fill="${HAIR}"/>
      <g fill="${HAIR}"><circle cx="176" cy="174" r="5"/><circle cx="224" cy="174" r="5"/></g>
      <path d="M178 206C188 220 212 220 222 206" fill="none" stroke="#FFFFFF" stroke-width="6" stroke-linecap="round"/>
    `,
  };
}

/** Faces in a group, in front of nothing. */
export function friends(names: readonly [string, string, string]): Picture {
  // The third face is larger and painted last, so it stands in front of the other two.
  const places = ['translate(20 110) scale(0.55)', 'translate(240 110) scale(0.55)', 'translate(110 20) scale(0.65)'];
  // The clip circle is measured inside the moved and scaled group, so one definition fits all
  // three. White lies under the portrait because its own ground is see-through.
  const faces = names.map(
    (name, index) =>
      `<g transform="${places[index]}" clip-path="url(#face)"><rect width="400" height="400" fill="#FFFFFF"/>${portrait(name).content}</g>`,
  );
  return {
    width: 480,
    height: 400,
    content: `<defs><clipPath id="face"><circle cx="200" cy="200" r="200"/></clipPath></defs>${faces.join('')}`,
  };
}
