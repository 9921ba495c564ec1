import GoalProgressBar from '@/widgets/common/GoalProgressBar';
import ProgressBar from '@/widgets/common/ProgressBar';
import { RestockProduct } from '@/widgets/common/RestockProductList';
import StreakIndicator from '@/widgets/common/StreakIndicator';
import TrustMarkers from '@/widgets/common/TrustMarkers';

import { countDraws } from './countDraws';

export const Goal = countDraws('GOAL', GoalProgressBar);
export const Progress = countDraws('PROGRESS', ProgressBar);
export const Restock = countDraws('RESTOCK', RestockProduct);
export const Streak = countDraws('STREAK', StreakIndicator);
export const Trust = countDraws('TRUST', TrustMarkers);
