import { FullWidthSkeleton } from '@/lumo/src/components/common/HabitInternalAppShell';

const HEIGHTS = [100, 80, 80, 80, 80, 40, 60];

/** A question that is on its way. */
export const MiniAssessmentAppShell = () => <FullWidthSkeleton testID="question-skeleton" heights={HEIGHTS} />;
