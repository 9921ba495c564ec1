/** Nobody can give less than one star, so an average below that stands for none. */
export const isRated = (average?: number | string): boolean => Number.parseInt(String(average), 10) > 0;
