export { HealthScoreCard as default, HealthScoreCardRange, type IHealthCategoryProps } from './HealthScoreCard';
