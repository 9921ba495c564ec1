export { HabitBannerTop, type IHabitBannerTopProps } from './HabitBannerTop';
export { habitBanner } from './shape';
