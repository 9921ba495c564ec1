import { RestockProductView } from '@/screens/home/feed/RestockProductList/RestockProduct';
import { restockProduct } from '@/screens/home/feed/RestockProductList/shape';
import { StreakIndicatorContainer } from '@/screens/home/feed/StreakIndicator';
import { TrustMarkers } from '@/screens/home/feed/TrustMarkers';
import { ProgressBar } from '@/shared/habits/ProgressBar';
import { GoalProgressBarContainer } from '@/shared/home/GoalProgressBar';
import { behindShape } from '@/widgets/runtime';

import { countDraws } from './countDraws';

export const Goal = countDraws('GOAL', GoalProgressBarContainer);
export const Progress = countDraws('PROGRESS', ProgressBar);
export const Restock = behindShape(restockProduct, countDraws('RESTOCK', RestockProductView));
export const Streak = countDraws('STREAK', StreakIndicatorContainer);
export const Trust = countDraws('TRUST', TrustMarkers);
