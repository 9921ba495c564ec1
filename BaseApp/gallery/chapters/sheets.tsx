/*
 * A chapter with the title Sheets and an empty sample list.
 */
import type { IChapter } from '../types';

export const sheets: IChapter = { title: 'Sheets', samples: [] };
