import HabitInternalAppShell from '@/lumo/src/components/common/HabitInternalAppShell';

/** The back end has no week to tell of yet, so the screen shows its skeleton alone. */
export function WeeklyProgress() {
  return <HabitInternalAppShell />;
}
