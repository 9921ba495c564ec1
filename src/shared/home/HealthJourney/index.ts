export { HealthJourney, type IHealthJourneyProps } from './HealthJourney';
export { HealthJourneyWrapper } from './HealthJourneyWrapper';
