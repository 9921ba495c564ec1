export { TriggerAnalyticsWrapper as default } from './TriggerAnalyticsWrapper';
