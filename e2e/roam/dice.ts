import { hash } from 'node:crypto';

export interface Dice {
  /** True in this share of all throws. */
  chance: (share: number) => boolean;
  pick: <T>(choices: readonly T[], weightOf?: (choice: T) => number) => T;
}

/** The same words give the same throws. */
export function createDice(...words: (string | number)[]): Dice {
  let throws = 0;
  const next = () => hash('sha1', [...words, throws++].join(' '), 'buffer').readUInt32BE() / 2 ** 32;
  return {
    chance: (share) => next() < share,
    pick(choices, weightOf = () => 1) {
      let left = next() * choices.reduce((sum, choice) => sum + weightOf(choice), 0);
      return choices.find((choice) => (left -= weightOf(choice)) < 0)!;
    },
  };
}
