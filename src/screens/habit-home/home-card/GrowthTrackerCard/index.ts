export { GrowthTrackerCard } from './GrowthTrackerCard';
