export interface IIconRow {
  /** How many icons are meant to fit the window's width. */
  noOfSlides?: number;
  /** Width by height of an icon. */
  iconAspectRatio?: number;
}

/** A page may write a number as a text. */
export const positive = (value: unknown, fallback: number): number => (Number(value) > 0 ? Number(value) : fallback);

/** What each icon gives up for every icon in the row. */
const SPACE_PER_ICON = 8;
/** What a finger can hit, for a row whose icons would have no width at all. */
const FINGER = 44;

export function iconHeightOf(windowWidth: number, count: number, { noOfSlides, iconAspectRatio }: IIconRow): number {
  const width = windowWidth / positive(noOfSlides, 1) - SPACE_PER_ICON * count;
  return positive(width, FINGER) / positive(iconAspectRatio, 1);
}
