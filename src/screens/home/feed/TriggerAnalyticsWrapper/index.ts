export { TriggerAnalyticsWrapper } from './TriggerAnalyticsWrapper';
