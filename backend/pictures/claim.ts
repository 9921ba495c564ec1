import { range } from 'es-toolkit';

import { type Brand, BRANDS } from '../data/brands.ts';

const SIDE = 100;
const FRAMES = 30;
const GOLD = [0.96, 0.79, 0.3, 1];
const GREEN = [0.18, 0.61, 0.39, 1];

const still = <Value>(k: Value) => ({ a: 0, k });
/** Through these values, at an even pace. */
const through = (...values: number[][]) => ({
  a: 1,
  k: values.map((s, step) => ({
    t: (step * FRAMES) / (values.length - 1),
    s,
    i: { x: 0.5, y: 1 },
    o: { x: 0.5, y: 0.5 },
  })),
});

const animation = (layers: { moves: object; shapes: object[] }[]) => ({
  v: '5.7.0',
  fr: 30,
  ip: 0,
  op: FRAMES + 1,
  w: SIDE,
  h: SIDE,
  layers: layers.map(({ moves, shapes }, place) => ({
    ind: place + 1,
    ty: 4,
    ip: 0,
    op: FRAMES + 1,
    st: 0,
    ks: { o: still(100), r: still(0), a: still([0, 0, 0]), s: still([100, 100, 100]), ...moves },
    shapes,
  })),
});

/** An animation (Lottie) of an arrow that nudges to the right. */
export function swipeArrow(brand: Brand) {
  const ink = [...[1, 3, 5].map((at) => Number.parseInt(BRANDS[brand].colour.slice(at, at + 2), 16) / 255), 1];
  const corners = [
    [-8, -16],
    [8, 0],
    [-8, 16],
  ];
  const straight = corners.map(() => [0, 0]);
  return animation([
    {
      moves: { p: through([44, 50, 0], [60, 50, 0], [44, 50, 0]) },
      shapes: [
        { ty: 'sh', ks: still({ c: false, v: corners, i: straight, o: straight }) },
        { ty: 'st', c: still(ink), o: still(100), w: still(6), lc: 2, lj: 2 },
      ],
    },
  ]);
}

/** An animation of puffs that fly apart and leave nothing behind. */
export const burstingCloud = () =>
  animation(
    range(10).map((place) => {
      const angle = (place * Math.PI) / 5;
      const end = [50 + 42 * Math.cos(angle), 50 + 42 * Math.sin(angle), 0];
      return {
        moves: {
          p: through([50, 50, 0], end),
          o: through([100], [100], [0], [0]),
          s: through([160, 160, 100], [30, 30, 100]),
        },
        shapes: [
          { ty: 'el', p: still([0, 0]), s: still([14, 14]) },
          { ty: 'fl', c: still(place % 2 ? GOLD : GREEN), o: still(100), r: 1 },
        ],
      };
    }),
  );
