import { MediaBannerWithCTA } from '@/shared/home/MediaBannerWithCTA';
import { ProductSummaryWrapper } from '@/shared/product/ProductSummary';
import { lazyWidget } from '@/widgets/lazyWidget';
import type { IWidgetTable } from '@/widgets/widgetTable';

const top = () => import('./content/top');
const more = () => import('./content/more');

export const widgets: IWidgetTable = {
  ALERT_MESSAGE_BOX: lazyWidget(() => top().then(({ AlertMessageBoxContainer }) => AlertMessageBoxContainer)),
  FAQ_ACCORDIOUN: lazyWidget(() => top().then(({ FAQAccordionContainer }) => FAQAccordionContainer)),
  PRODUCT_SUMMARY: lazyWidget(() => top().then(({ ProductSummaryContainer }) => ProductSummaryContainer)),
  VARIANTS: lazyWidget(() => top().then(({ VariantsContainer }) => VariantsContainer)),

  CERTIFICATIONS: lazyWidget(() => more().then(({ CertificationsContainer }) => CertificationsContainer)),
  GENERIC_CTA_GRID: lazyWidget(() => more().then(({ GenericCTAGridContainer }) => GenericCTAGridContainer)),
  HOME_PAGE_NAME: lazyWidget(() => more().then(({ HomePageNameContainer }) => HomePageNameContainer)),
  HOW_TO_USE: lazyWidget(() => more().then(({ HowToUseContainer }) => HowToUseContainer)),
  INGREDIENTS_COMPONENT: lazyWidget(() => more().then(({ IngredientsContainer }) => IngredientsContainer)),
  TABS_COMPONENT: lazyWidget(() => more().then(({ TabsWidgetContainer }) => TabsWidgetContainer)),
  WALLET_NUDGE: lazyWidget(() => more().then(({ WalletNudgeContainer }) => WalletNudgeContainer)),

  BOOK_APPOINTMENT_CARD: lazyWidget(() =>
    import('@/shared/appointments/BookAppointmentCardNowPDP').then(
      ({ BookAppointmentCardContainer }) => BookAppointmentCardContainer,
    ),
  ),
  CAROUSEL_MEDIA_BANNERS: () => MediaBannerWithCTA,
  CONTACT_SYNC_LAZY_SKELTON: lazyWidget(() =>
    import('./contact-sync/ContactSyncLazySkelton').then(({ ContactSyncLazySkelton }) => ContactSyncLazySkelton),
  ),
  FBT_PRODUCTCARD: lazyWidget(() => import('./FBTProductCard').then(({ FBTProductCard }) => FBTProductCard)),
  FBT_PRODUCTCARD_SLIDER: lazyWidget(() =>
    import('./FBTProductCard').then(({ FBTProductCardsContainer }) => FBTProductCardsContainer),
  ),
  PRODUCT_BRIEF: () => ProductSummaryWrapper,
  PRODUCT_RECOMMENDATION: lazyWidget(() =>
    import('@/shared/product/Recommendations').then(({ ProductRecommendation }) => ProductRecommendation),
  ),
};
