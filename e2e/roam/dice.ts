/**
 * Gives chance that can be repeated: the words are hashed into a 32-bit state, and each throw
 * moves it on. Equal results therefore need the same calls in the same order.
 */
export interface Dice {
  /** True in this share of all throws. */
  chance: (share: number) => boolean;
  pick: <T>(choices: readonly T[], weightOf?: (choice: T) => number) => T;
}

/** The same words give the same throws. */
export function createDice(...words: (string | number)[]): Dice {
  let state = 1;
  for (const letter of words.join(' ')) state = Math.imul(state ^ letter.charCodeAt(0), 0x01000193);
  function next(): number {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  }
  return {
    chance: (share) => next() < share,
    pick(choices, weightOf = () => 1) {
      let left = next() * choices.reduce((sum, choice) => sum + weightOf(choice), 0);
      // Weights 8, 0 and 2 with a throw of 0.85 start at 8.5 and go to 0.5, 0.5 and -1.5, so the
      // third is picked. A weight of 0 is never picked, and an empty list gives undefined.
      return choices.find((choice) => (left -= weightOf(choice)) < 0)!;
    },
  };
}
