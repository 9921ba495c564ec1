import { RestockProduct } from '@/screens/home/feed/RestockProductList';
import { StreakIndicatorContainer } from '@/screens/home/feed/StreakIndicator';
import { TrustMarkers } from '@/screens/home/feed/TrustMarkers';
import { ProgressBar } from '@/shared/habits/ProgressBar';
import { GoalProgressBarContainer } from '@/shared/home/GoalProgressBar';

import { countDraws } from './countDraws';

export const Goal = countDraws('GOAL', GoalProgressBarContainer);
export const Progress = countDraws('PROGRESS', ProgressBar);
export const Restock = countDraws('RESTOCK', RestockProduct);
export const Streak = countDraws('STREAK', StreakIndicatorContainer);
export const Trust = countDraws('TRUST', TrustMarkers);
