import type { IChapter } from '../types';
import { basics } from './basics';
import { brand } from './brand';
import { cards } from './cards';
import { failures } from './failures';
import { fields } from './fields';
import { labels } from './labels';
import { media } from './media';
import { sheets } from './sheets';
import { topBar } from './topBar';

export const CHAPTERS: readonly IChapter[] = [brand, basics, labels, cards, media, sheets, fields, topBar, failures];
