/*
 * Declares the Fields chapter with a title and no samples.
 */
import type { IChapter } from '../types';

export const fields: IChapter = { title: 'Fields', samples: [] };
