export { GrowthTrackerCard, type IGrowthCardActions, type IGrowthTrackerCardProps } from './GrowthTrackerCard';
