export { HealthCardProgressIndicator } from './HealthCardProgressIndicator';
export { HealthCategoryScoreCard as default, type IHealthCategoryScoreCardProps } from './HealthCategoryScoreCard';
