/*
 * Registers a chapter titled Cards whose sample list is empty.
 */
import type { IChapter } from '../types';

export const cards: IChapter = { title: 'Cards', samples: [] };
