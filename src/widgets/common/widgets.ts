import BlogCard from '@/lumo/src/components/common/BlogCard';
import Section from '@/lumo/src/components/common/Section';

import type { IWidgetTable } from '../widgetTable';
import CardCarouselWrapper from './CardCarouselWrapper';
import CardSlider from './CardSlider';
import CarouselMapperWithBullets from './CarouselMapperWithBullets';
import CategoryPaletteWrapper from './CategoryPaletteWrapper';
import CategoryPalletteWidget from './CategoryPalletteWidget';
import CoachCardCarousel from './CoachCardCarousel';
import ConfirmAppointmentCard from './ConfirmAppointmentCardWrapper';
import ContactSyncLazyList from './ContactSyncLazyList';
import { DiagnosisEntrypointGenericWrapper } from './DiagnosisEntrypoint';
import DiagnosisSummary from './DiagnosisSummary';
import EntryPointGrid from './EntryPointGrid';
import ExpertAdvice from './ExpertAdvice';
import GoalProgressBar from './GoalProgressBar';
import GridMapper from './GridMapper';
import HappyCustomerReviews from './HappyCustomerReviews';
import { HealthJourneyWrapper } from './HealthJourney';
import ImageCarousel from './ImageCarousel';
import ImageCarouselMapper from './ImageCarouselMapper';
import ImageCarouselWrapper from './ImageCarouselWrapper';
import InfoBannerContainer from './InfoBannerContainer';
import MediaBannerWithCTA from './MediaBannerWithCTA';
import PersonalizationHeader from './PersonalizationHeader';
import { FeelingConfused, PersonalizedCardOne, PersonalizedCardTwo } from './PersonalizedCards';
import ProductGridWidget from './ProductGridWidget';
import { ProductSummaryWrapper } from './ProductSummary';
import ProgressBar from './ProgressBar';
import ProgressTrackerCard from './ProgressTrackerCard';
import RecommendedProductsWidget from './RecommendedProductsWidget';
import RestockProductList, { RestockProduct } from './RestockProductList';
import SliderMapper from './SliderMapper';
import SocialMediaCard from './SocialMediaCard';
import StepProgressIndicator from './StepProgressIndicator';
import StreakIndicator from './StreakIndicator';
import TriggerAnalyticsWrapper from './TriggerAnalyticsWrapper';
import TrustMarkers from './TrustMarkers';
import TrustMarkerV2 from './TrustMarkerV2';

/** Widgets that pages of several features show. */
export const widgets: IWidgetTable = {
  CARD_SLIDER: () => CardSlider,
  COACH_CARD_CAROUSEL: () => CoachCardCarousel,
  PROGRESS_TRACKER: () => ProgressTrackerCard,
  RESTOCK: () => RestockProductList,
  RESTOCK_PRODUCT: () => RestockProduct,
  DIAGNOSIS_SUMMARY: () => DiagnosisSummary,
  EXPERT_ADVICE: () => ExpertAdvice,
  FEELING_CONFUSED: () => FeelingConfused,
  HAPPY_CUSTOMER_REVIEWS: () => HappyCustomerReviews,
  PERSONALIZATION_HEADER: () => PersonalizationHeader,
  PERSONALIZED_CARD_ONE: () => PersonalizedCardOne,
  PERSONALIZED_CARD_TWO: () => PersonalizedCardTwo,
  SOCIAL_MEDIA_CARD: () => SocialMediaCard,
  TRUST_MARKERS: () => TrustMarkers,
  TRUST_MARKER_V2: () => TrustMarkerV2,
  BLOG_CARD: () => BlogCard,
  CAROUSEL: () => CarouselMapperWithBullets,
  CATEGORY_PALLETTE: () => CategoryPalletteWidget,
  GRID: () => GridMapper,
  CAROUSEL_IMAGES: () => ImageCarouselMapper,
  PRODUCT_GRID: () => ProductGridWidget,
  RECCO_CAROUSEL: () => RecommendedProductsWidget,
  SECTION: () => Section,
  SLIDER: () => SliderMapper,
  CATEGORIES: () => CategoryPaletteWrapper,
  DIAGNOSIS_CARD: () => DiagnosisEntrypointGenericWrapper,
  ENTRY_POINTS: () => EntryPointGrid,
  GOAL: () => GoalProgressBar,
  HEALTH_JOURNEY: () => HealthJourneyWrapper,
  IMAGE_UPLOAD: () => ConfirmAppointmentCard,
  JOURNEY_TRACKER: () => StepProgressIndicator,
  MEDIA_BANNERS: () => MediaBannerWithCTA,
  PAGE_EVENT: () => TriggerAnalyticsWrapper,
  PRODUCT_BRIEF: () => ProductSummaryWrapper,
  PICTURES: () => ImageCarouselWrapper,
  PROGRESS_ROW: () => ProgressBar,
  PROMOTION: () => CardCarouselWrapper,
  STREAK: () => StreakIndicator,
  CONTACT_LIST_LAZY: () => ContactSyncLazyList,
  IMAGE_CAROUSEL: () => ImageCarousel,
  INFO_BANNER: () => InfoBannerContainer,
};
