export {
  HealthCategoryScoreCardsGrid as default,
  type IHealthCategoryScoreCardGridProps,
} from './HealthCategoryScoreCardsGrid';
