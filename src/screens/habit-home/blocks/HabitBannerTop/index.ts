export { HabitBannerTop } from './HabitBannerTop';
export { habitBanner } from './shape';
