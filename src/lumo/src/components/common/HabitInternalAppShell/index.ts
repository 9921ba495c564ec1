export { appShellSkeletonStyles } from './HabitInternalAppShell.styles';
export { HabitInternalAppShell as default } from './HabitInternalAppShell';
