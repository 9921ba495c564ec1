import type { Brand } from '../data/brands.ts';
import { BRANDS } from '../data/brands.ts';

const FRAMES = 45;

const still = (k: number | number[]) => ({ a: 0, k });
/** Swings between two values once in a round. */
const swing = (from: number[], to: number[]) => {
  const ease = { i: { x: [0.4], y: [1] }, o: { x: [0.6], y: [0] } };
  return {
    a: 1,
    k: [
      { t: 0, s: from, ...ease },
      { t: FRAMES / 2, s: to, ...ease },
      { t: FRAMES, s: from },
    ],
  };
};
const ink = (hex: string) => still([1, 3, 5].map((at) => parseInt(hex.slice(at, at + 2), 16) / 255).concat(1));

/** A circle that grows and shrinks around the middle. */
const circle = (side: number, diameter: number, paint: object, scale: object) => ({
  ty: 4,
  ip: 0,
  op: FRAMES,
  st: 0,
  ks: { o: still(100), r: still(0), p: still([side / 2, side / 2, 0]), a: still([0, 0, 0]), s: scale },
  shapes: [
    {
      ty: 'gr',
      it: [
        { ty: 'el', p: still([0, 0]), s: still([diameter, diameter]) },
        paint,
        { ty: 'tr', p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) },
      ],
    },
  ],
});

/** The animation (Lottie) that customers see while the app works: a ring that beats in the brand's colour. */
export function loader(brand: Brand, side = 600) {
  const ring = { ty: 'st', c: ink(BRANDS[brand].colour), o: still(100), w: still(6), lc: 2, lj: 2 };
  const disc = { ty: 'fl', c: ink('#FFFFFF'), o: still(100), r: 1 };
  return {
    v: '5.7.0',
    fr: 30,
    ip: 0,
    op: FRAMES,
    w: side,
    h: side,
    layers: [
      circle(side, 44, ring, swing([60, 60, 100], [100, 100, 100])),
      circle(side, 88, disc, swing([92, 92, 100], [100, 100, 100])),
    ].map((layer, place) => ({ ...layer, ind: place + 1 })),
  };
}
