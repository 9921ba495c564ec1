import { FullWidthSkeleton } from './FullWidthSkeleton';

const HEIGHTS = [140, 5, 40, 40, 140, 140, 140, 40];

/** A page of habits that is on its way. */
export const HabitInternalAppShell = () => <FullWidthSkeleton testID="habit-skeleton" heights={HEIGHTS} />;
