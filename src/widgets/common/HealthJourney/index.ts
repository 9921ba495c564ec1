export { HealthJourney as default, type IHealthJourneyProps } from './HealthJourney';
export { HealthJourneyWrapper } from './HealthJourneyWrapper';
