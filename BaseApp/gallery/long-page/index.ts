import type { IWidgetTable } from '@/widgets/widgetTable';

import type { IChapter } from '../types';
import { PageByHand } from './PageByHand';
import { PageOfWidgets } from './PageOfWidgets';
import { Goal, Progress, Restock, Streak, Trust } from './views';

export { takeDrawn } from './countDraws';

export const widgets: IWidgetTable = {
  SAMPLE_GOAL: () => Goal,
  SAMPLE_PROGRESS: () => Progress,
  SAMPLE_RESTOCK: () => Restock,
  SAMPLE_STREAK: () => Streak,
  SAMPLE_TRUST: () => Trust,
};

export const longPage: IChapter = { title: '200 widgets', samples: [], Page: PageOfWidgets };
export const longPageByHand: IChapter = { title: 'The same by hand', samples: [], Page: PageByHand };
