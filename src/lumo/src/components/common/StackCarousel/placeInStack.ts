/** The front card and the edges of two more can be seen; the next one fades in. */
const HIDDEN_LEVEL = 3;
/** How much lower and smaller a card is than the one in front of it. */
const STEP = 12;
const SHRINK = 0.05;

/**
 * Where card `index` of `count` is drawn while `front`, the number of the front card, moves on to the next one. The card
 * that was in front leaves to the side by its whole width, and comes back behind the others.
 */
export function placeInStack(index: number, front: number, count: number, width: number) {
  'worklet';
  const depth = (((index - front) % count) + count) % count;
  // From 0 to 1 on its way from the front to the back.
  const gone = depth > count - 1 ? count - depth : 0;
  const level = Math.min(gone ? Math.max(0, 2 * gone - 1) * (count - 1) : depth, HIDDEN_LEVEL);
  return {
    x: 2 * width * Math.min(gone, 1 - gone),
    y: level * STEP,
    scale: 1 - level * SHRINK,
    opacity: Math.min(1, HIDDEN_LEVEL - level),
    zIndex: gone ? (gone < 0.5 ? count + 1 : 0) : Math.round(count - depth),
  };
}
