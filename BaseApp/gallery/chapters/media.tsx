/*
 * A chapter with the title Media and an empty sample list.
 */
import type { IChapter } from '../types';

export const media: IChapter = { title: 'Media', samples: [] };
