import type { ComponentType } from 'react';

import { MemoizedCustomToast } from '@/lumo/src/components/common/Toast';
import { HabitCompletedTasksCountProvider } from '@/stores/habit-tasks';
import { HabitTasksCountProvider } from '@/widgets/actions';

import type { Wrapper } from './combineComponents';
import { CurrenScreenProvider } from './CurrentScreenContext';

/** The contexts around all screens, outermost first. */
export const CONTEXTS = [
  'CartProvider',
  'IA_QuestionsProvider',
  'IAProvider',
  'AppointmentDetailsProvider',
  'CurrenScreenProvider',
  'WalletPaymentProvider',
  'HabitTasksCountProvider',
  'HabitCompletedTasksCountProvider',
] as const;

/** What can lie over all screens, each above those before it. */
export const OVERLAYS = [
  'OnboardingContainer',
  'GenericBottomSheet',
  'RescheduleOverlay',
  'AppRatingContainer',
  'AnimationOverlay',
  'FocusOverlay',
  'BottomSheetNudgeContainer',
  'PaymentWatcher',
  'MemoizedCustomToast',
  'ATCBottomSheetContainer',
] as const;

type Table<Name extends string, Component> = Readonly<Partial<Record<Name, () => Component>>>;

/** What a feature adds to the app's root. The functions are called when the root first shows. */
export type IMounts = Table<(typeof CONTEXTS)[number], Wrapper> &
  Table<(typeof OVERLAYS)[number] | 'SecondOpinionMount' | 'BottomIslandContainer', ComponentType>;

let installed: IMounts = {};

/** The features' contexts and overlays are handed over once at start. The order of the root stands here alone. */
export const installMounts = (mounts: IMounts): void => void (installed = mounts);

const allMounts = (): IMounts => ({
  ...installed,
  CurrenScreenProvider: () => CurrenScreenProvider,
  HabitTasksCountProvider: () => HabitTasksCountProvider,
  HabitCompletedTasksCountProvider: () => HabitCompletedTasksCountProvider,
  MemoizedCustomToast: () => MemoizedCustomToast,
});

export function getContexts(): readonly Wrapper[] {
  const mounts = allMounts();
  return CONTEXTS.flatMap((name) => mounts[name]?.() ?? []);
}

export function getOverlays(): readonly ComponentType[] {
  const mounts = allMounts();
  return OVERLAYS.flatMap((name) => mounts[name]?.() ?? []);
}

export const getSecondOpinionMount = (): ComponentType | undefined => installed.SecondOpinionMount?.();
export const getBottomIsland = (): ComponentType | undefined => installed.BottomIslandContainer?.();
