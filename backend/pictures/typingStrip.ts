/*
 * Builds a Lottie animation as plain data, ready to be turned into JSON. Boxes of one helper form
 * the whole drawing, and a value in them either stands still or runs through keyframes.
 */
import { mix } from './picture.ts';

const fixed = <Value>(k: Value) => ({ a: 0, k });
const EASED = { i: { x: [0.5], y: [1] }, o: { x: [0.5], y: [0] } };
/**
 * At 30 frames a second this is 1.6 seconds. The last dot's last keyframe falls on 2 * 8 + 2 * 12
 * = 40, so the dots are all dim again before the end.
 */
const FRAMES = 48;

/**
 * Takes "#" and six hex digits, as it cuts pairs at 1, 3 and 5. "#FFFFFF" gives [1, 1, 1, 1], the
 * last being full alpha.
 */
const channelsOf = (colour: string) => [
  ...[1, 3, 5].map((at) => Number.parseInt(colour.slice(at, at + 2), 16) / 255),
  1,
];

type Pair = readonly [number, number];

const box = (middle: Pair, size: Pair, radius: number, colour: string, opacity: object = fixed(100)) => ({
  ty: 'gr',
  it: [
    { ty: 'rc', p: fixed(middle), s: fixed(size), r: fixed(radius) },
    { ty: 'fl', c: fixed(channelsOf(colour)), o: opacity },
    { ty: 'tr', p: fixed([0, 0]), a: fixed([0, 0]), s: fixed([100, 100]), r: fixed(0), o: fixed(100) },
  ],
});

/** Each dot lights up a little after the one before. */
const pulse = (place: number) => ({
  a: 1,
  k: [35, 100, 35].map((opacity, step) => ({ t: place * 8 + step * 12, s: [opacity], ...EASED })),
});

/** An animation of a chat in which the other side is writing. */
export const typingStrip = (colour: string) => ({
  v: '5.7.0',
  fr: 30,
  ip: 0,
  op: FRAMES,
  w: 360,
  h: 78,
  layers: [
    {
      ty: 4,
      ind: 1,
      ip: 0,
      op: FRAMES,
      st: 0,
      ks: { p: fixed([0, 0, 0]), a: fixed([0, 0, 0]), s: fixed([100, 100, 100]), o: fixed(100), r: fixed(0) },
      // The first lies on top.
      shapes: [
        ...[0, 1, 2].map((place) => box([240 + place * 16, 46], [8, 8], 4, '#FFFFFF', pulse(place))),
        box([256, 46], [76, 34], 17, colour),
        box([136, 27], [108, 5], 2, mix(colour, '#FFFFFF', 0.4)),
        box([118, 39], [72, 5], 2, mix(colour, '#FFFFFF', 0.4)),
        box([136, 33], [140, 40], 14, mix(colour, '#FFFFFF', 0.14)),
      ],
    },
  ],
});
