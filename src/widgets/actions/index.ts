export { areArraysHavingCommonItems, doesObjectExist } from './cta';
export type { ICtaOutcome, ICtaPress } from './ctaPress';
export { HabitTasksCountProvider, type IHabitTasksCount, useHabitTasksCount } from './HabitTasksCount';
export { type IPageProgress, PAGE_PROGRESS } from './pageProgress';
export { type ICtaAnswer, useActionsHook } from './useActionsHook';
export { useEventSwitchActionsHook } from './useEventSwitchActionsHook';
export { usePersonalizedCards } from './usePersonalizedCards';
