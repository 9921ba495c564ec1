import { range } from 'es-toolkit';

const WIDTH = 360;
const FOOTER = { height: 110, frames: 45, scraps: 48 };
export const WHOLE_PAGE = { height: 720, frames: 100, scraps: 200 };
export const SHORT_SHOWER = { height: 720, frames: 45, scraps: 96 };
const INKS = [
  [0.98, 0.41, 0.39, 1],
  [0.96, 0.79, 0.3, 1],
  [0.18, 0.61, 0.39, 1],
  [0.29, 0.56, 0.85, 1],
];

const still = (k: number | number[]) => ({ a: 0, k });
const moving = (from: number[], to: number[], frames: number) => ({
  a: 1,
  k: [
    { t: 0, s: from, i: { x: 0.8, y: 0.8 }, o: { x: 0.2, y: 0.2 } },
    { t: frames, s: to },
  ],
});

/** Its place among the others decides on its way, so that it is the same each time. */
function scrap(place: number, { height, frames }: typeof FOOTER) {
  const x = (place * 97) % WIDTH;
  const y = -((place * 53) % height);
  const fall = moving([x, y, 0], [x + ((place * 31) % 60) - 30, y + 2 * height, 0], frames);
  return {
    ind: place + 1,
    ty: 4,
    ip: 0,
    op: frames,
    st: 0,
    ks: {
      o: still(100),
      r: moving([place * 40], [place * 40 + 400], frames),
      p: fall,
      a: still([0, 0, 0]),
      s: still([100, 100, 100]),
    },
    shapes: [
      { ty: 'rc', p: still([0, 0]), s: still([6, 3]), r: still(0) },
      { ty: 'fl', c: still(INKS[place % INKS.length]!), o: still(100), r: 1 },
    ],
  };
}

/** An animation (Lottie) of falling scraps of paper, at first as high as a footer. */
export const confetti = (size = FOOTER) => ({
  v: '5.7.0',
  fr: 30,
  ip: 0,
  op: size.frames,
  w: WIDTH,
  h: size.height,
  layers: range(size.scraps).map((place) => scrap(place, size)),
});
