/*
 * Declares the Failures chapter with a title and no samples.
 */
import type { IChapter } from '../types';

export const failures: IChapter = { title: 'Failures', samples: [] };
