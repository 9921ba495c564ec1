/*
 * A chapter that has a title and an empty sample list.
 */
import type { IChapter } from '../types';

export const labels: IChapter = { title: 'Labels', samples: [] };
