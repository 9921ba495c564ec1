export { FullWidthSkeleton } from './FullWidthSkeleton';
export { appShellSkeletonStyles } from './HabitInternalAppShell.styles';
export { HabitInternalAppShell as default } from './HabitInternalAppShell';
