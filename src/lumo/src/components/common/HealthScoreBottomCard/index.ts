export { HealthScoreBottomCard as default, type IHealthScoreBottomCardProps } from './HealthScoreBottomCard';
