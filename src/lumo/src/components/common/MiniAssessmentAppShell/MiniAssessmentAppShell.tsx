import { FullWidthSkeleton } from '../HabitInternalAppShell';

const HEIGHTS = [100, 60, 80, 80, 80, 80, 40, 60];

/** A page with a question that is on its way. */
export const MiniAssessmentAppShell = () => <FullWidthSkeleton testID="question-skeleton" heights={HEIGHTS} />;
