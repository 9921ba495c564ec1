/** Letters of one stroke: the small ones stand between y = 0 and the baseline y = 100. */
const LETTERS: Readonly<Record<string, { width: number; path: string }>> = {
  a: { width: 100, path: 'M100 0V100M100 50A50 50 0 1 1 0 50A50 50 0 1 1 100 50' },
  e: { width: 98, path: 'M0 50H98A49 50 0 1 0 82 87' },
  i: { width: 24, path: 'M0 0V100M0-37C0-52 10-62 26-64C26-48 16-38 0-37Z' },
  l: { width: 0, path: 'M0-58V100' },
  n: { width: 82, path: 'M0 100V0M0 41A41 41 0 0 1 82 41V100' },
  o: { width: 100, path: 'M100 50A50 50 0 1 1 0 50A50 50 0 1 1 100 50' },
  r: { width: 36, path: 'M0 100V0M0 42A42 42 0 0 1 42 0' },
  u: { width: 82, path: 'M0 0V59A41 41 0 0 0 82 59M82 0V100' },
  v: { width: 72, path: 'M-6 0L36 100L78 0' },
  y: { width: 82, path: 'M0 0V59A41 41 0 0 0 82 59M82 0V112A41 41 0 0 1 41 153H18' },
  z: { width: 76, path: 'M0 0H76L0 100H76' },
};

/** `top` and `bottom` are where the brand's tallest and deepest letters end. */
const STYLES = {
  ZV: { name: 'Zorvan', stroke: 17, gap: 42, top: 0, bottom: 100 },
  RV: { name: 'Ravelle', stroke: 11, gap: 44, top: -58, bottom: 100 },
  YL: { name: 'Yulani', stroke: 20, gap: 44, top: -64, bottom: 153 },
};

export interface IWordMark {
  name: string;
  width: number;
  height: number;
  stroke: number;
  letters: readonly { path: string; x: number; y: number }[];
}

/** A brand's name as its logo writes it. Whoever draws it brings the colour. */
export function wordMark(brand: keyof typeof STYLES): IWordMark {
  const { name, stroke, gap, top, bottom } = STYLES[brand];
  let end = stroke;
  const letters = Array.from(name.toLowerCase(), (character) => {
    const { path, width } = LETTERS[character]!;
    const x = end;
    end += width + gap;
    return { path, x, y: stroke - top };
  });
  return { name, stroke, letters, width: end - gap + stroke, height: bottom - top + 2 * stroke };
}
