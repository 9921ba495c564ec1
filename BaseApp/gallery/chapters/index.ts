import type { IChapter } from '../types';
import { basics } from './basics';
import { brand } from './brand';

export const CHAPTERS: readonly IChapter[] = [brand, basics];
