import { ContactSyncLazyList } from '@/shared/home/ContactSyncLazyList';
import { DiagnosisEntrypointGenericWrapper } from '@/shared/home/DiagnosisEntrypoint';
import { GoalProgressBarContainer } from '@/shared/home/GoalProgressBar';
import { HealthJourneyWrapper } from '@/shared/home/HealthJourney';
import { InfoBannerContainer } from '@/shared/home/InfoBannerContainer';
import { MediaBannerWithCTA } from '@/shared/home/MediaBannerWithCTA';
import { StepProgressIndicatorWrapper } from '@/shared/home/StepProgressIndicator';
import type { IWidgetTable } from '@/widgets/widgetTable';

import { CardCarouselWrapper } from './feed/CardCarouselWrapper';
import { CategoryPaletteWrapper } from './feed/CategoryPaletteWrapper';
import { DiagnosisSummary } from './feed/DiagnosisSummary';
import { EntryPointGridContainer } from './feed/EntryPointGrid';
import { ExpertAdviceWrapper } from './feed/ExpertAdvice';
import { HappyCustomerReviews } from './feed/HappyCustomerReviews';
import { ImageCarousel } from './feed/ImageCarousel';
import { ImageCarouselWrapper } from './feed/ImageCarouselWrapper';
import { PersonalizationHeader } from './feed/PersonalizationHeader';
import { RestockProductList, RestockProduct } from './feed/RestockProductList';
import { SocialMediaCard } from './feed/SocialMediaCard';
import { StreakIndicatorContainer } from './feed/StreakIndicator';
import { TriggerAnalyticsWrapper } from './feed/TriggerAnalyticsWrapper';
import { TrustMarkers } from './feed/TrustMarkers';
import { TrustMarkerV2 } from './feed/TrustMarkerV2';

export const widgets: IWidgetTable = {
  CATEGORIES: () => CategoryPaletteWrapper,
  CONTACT_LIST_LAZY: () => ContactSyncLazyList,
  DIAGNOSIS_CARD: () => DiagnosisEntrypointGenericWrapper,
  DIAGNOSIS_SUMMARY: () => DiagnosisSummary,
  ENTRY_POINTS: () => EntryPointGridContainer,
  EXPERT_ADVICE: () => ExpertAdviceWrapper,
  GOAL: () => GoalProgressBarContainer,
  HAPPY_CUSTOMER_REVIEWS: () => HappyCustomerReviews,
  HEALTH_JOURNEY: () => HealthJourneyWrapper,
  IMAGE_CAROUSEL: () => ImageCarousel,
  INFO_BANNER: () => InfoBannerContainer,
  JOURNEY_TRACKER: () => StepProgressIndicatorWrapper,
  MEDIA_BANNERS: () => MediaBannerWithCTA,
  PAGE_EVENT: () => TriggerAnalyticsWrapper,
  PERSONALIZATION_HEADER: () => PersonalizationHeader,
  PICTURES: () => ImageCarouselWrapper,
  PROMOTION: () => CardCarouselWrapper,
  RESTOCK: () => RestockProductList,
  RESTOCK_PRODUCT: () => RestockProduct,
  SOCIAL_MEDIA_CARD: () => SocialMediaCard,
  STREAK: () => StreakIndicatorContainer,
  TRUST_MARKERS: () => TrustMarkers,
  TRUST_MARKER_V2: () => TrustMarkerV2,
};
