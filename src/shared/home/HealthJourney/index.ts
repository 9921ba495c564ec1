export { HealthJourney } from './HealthJourney';
export { HealthJourneyWrapper } from './HealthJourneyWrapper';
