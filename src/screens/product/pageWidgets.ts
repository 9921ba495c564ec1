import { lazyWidget } from '@/widgets/lazyWidget';
import type { IPageWidgets, IWidgetTable } from '@/widgets/widgetTable';

const basics = () => import('./containers/basics');
const content = () => import('./containers/content');
const homeWidgets = () => import('./containers/homeWidgets');
const nestedPage = () => import('./containers/ContactSyncLazySkelton');

/** Widgets that product pages share with other pages. */
const CommonWidgetMap: IWidgetTable = {
  CAROUSEL_MEDIA_BANNERS: lazyWidget(() =>
    homeWidgets().then(({ MediaBannerWithCTAContainer }) => MediaBannerWithCTAContainer),
  ),
  CATEGORY_PALLETTE: lazyWidget(() => homeWidgets().then(({ CategoryPalletteContainer }) => CategoryPalletteContainer)),
  CERTIFICATIONS: lazyWidget(() => content().then(({ CertificationsContainer }) => CertificationsContainer)),
  GENERIC_CTA_GRID: lazyWidget(() => homeWidgets().then(({ GenericCTAGridContainer }) => GenericCTAGridContainer)),
  GRID: lazyWidget(() => homeWidgets().then(({ GridMapperContainer }) => GridMapperContainer)),
  HOME_PAGE_NAME: lazyWidget(() => content().then(({ HomePageNameContainer }) => HomePageNameContainer)),
  HOW_TO_USE: lazyWidget(() => content().then(({ HowToUseContainer }) => HowToUseContainer)),
  INGREDIENTS_COMPONENT: lazyWidget(() => content().then(({ IngredientsContainer }) => IngredientsContainer)),
  SECTION: lazyWidget(() => homeWidgets().then(({ SectionContainer }) => SectionContainer)),
  SLIDER: lazyWidget(() => homeWidgets().then(({ SliderMapperContainer }) => SliderMapperContainer)),
  WALLET_NUDGE: lazyWidget(() => content().then(({ WalletNudgeContainer }) => WalletNudgeContainer)),
};

/** The views of product pages. A page looks here first, then among the widgets that all pages know. */
const PDPWidgetMap: IWidgetTable = {
  ALERT_MESSAGE_BOX: lazyWidget(() => basics().then(({ AlertMessageBoxContainer }) => AlertMessageBoxContainer)),
  BOOK_APPOINTMENT_CARD: lazyWidget(() =>
    import('./appointment/BookAppointmentCardContainer').then(
      ({ BookAppointmentCardContainer }) => BookAppointmentCardContainer,
    ),
  ),
  CONTACT_LIST_LAZY: lazyWidget(() =>
    homeWidgets().then(({ ContactSyncLazyListContainer }) => ContactSyncLazyListContainer),
  ),
  CONTACT_SYNC_LAZY_SKELTON: lazyWidget(() =>
    nestedPage().then(({ ContactSyncLazySkelton }) => ContactSyncLazySkelton),
  ),
  FAQ_ACCORDIOUN: lazyWidget(() => basics().then(({ FAQAccordionContainer }) => FAQAccordionContainer)),
  FBT_PRODUCTCARD_SLIDER: lazyWidget(() =>
    import('./FBTProductCard').then(({ FBTProductCardsContainer }) => FBTProductCardsContainer),
  ),
  INFO_BANNER: lazyWidget(() => homeWidgets().then(({ InfoBannerContainerWrapper }) => InfoBannerContainerWrapper)),
  PRODUCT_SUMMARY: lazyWidget(() => basics().then(({ ProductSummaryContainer }) => ProductSummaryContainer)),
  TABS_COMPONENT: lazyWidget(() => content().then(({ TabsWidgetContainer }) => TabsWidgetContainer)),
  VARIANTS: lazyWidget(() => basics().then(({ VariantsContainer }) => VariantsContainer)),
};

export const pageWidgets: IPageWidgets = { CommonWidgetMap, PDPWidgetMap };
