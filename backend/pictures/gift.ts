const fixed = <Value>(k: Value) => ({ a: 0, k });
const EASED = { i: { x: [0.5], y: [1] }, o: { x: [0.5], y: [0] } };
const RED = [0.87, 0.33, 0.36, 1];
const GOLD = [0.96, 0.79, 0.3, 1];

const block = (y: number, width: number, height: number, colour: readonly number[]) => ({
  ty: 'gr',
  it: [
    { ty: 'rc', p: fixed([0, y]), s: fixed([width, height]), r: fixed(3) },
    { ty: 'fl', c: fixed(colour), o: fixed(100) },
    { ty: 'tr', p: fixed([0, 0]), a: fixed([0, 0]), s: fixed([100, 100]), r: fixed(0), o: fixed(100) },
  ],
});

/** An animation of a present that rocks. */
export const gift = () => ({
  v: '5.7.0',
  fr: 30,
  ip: 0,
  op: 48,
  w: 96,
  h: 96,
  layers: [
    {
      ty: 4,
      ind: 1,
      ip: 0,
      op: 48,
      st: 0,
      ks: {
        p: fixed([48, 50, 0]),
        a: fixed([0, 0, 0]),
        s: fixed([100, 100, 100]),
        o: fixed(100),
        r: { a: 1, k: [0, -10, 10, 0, 0].map((angle, step) => ({ t: step * 12, s: [angle], ...EASED })) },
      },
      // The first lies on top.
      shapes: [block(2, 10, 46, GOLD), block(-25, 26, 9, GOLD), block(-14, 54, 13, RED), block(9, 46, 32, RED)],
    },
  ],
});
