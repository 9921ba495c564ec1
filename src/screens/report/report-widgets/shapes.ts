import {
  address,
  anyRecord,
  color,
  converted,
  filledList,
  filledText,
  flag,
  list,
  needed,
  number,
  openRecord,
  orElse,
  record,
  type Shaped,
  text,
} from '@/core/shape';
import { pricingRowData } from '@/shared/report/Pricing';
import { recommendedProduct } from '@/shared/report/TreatmentRecommendationProduct';

const reportBadge = record({ label: needed(filledText), labelColor: color, backgroundColor: color });
export type ReportBadge = Shaped<typeof reportBadge>;

export const greeting = record({
  line1: text,
  line2: filledText,
  /** An app action, with the icon and the spoken name of its button. */
  ctaForApp: openRecord({ icon: address, label: filledText }),
});

export const diagnosisCard = record({ id: filledText, image: address, title: text, badge: reportBadge, body: text });

export const diagnosisCards = record({
  title: text,
  badge: reportBadge,
  cta: record({ label: needed(filledText) }),
  cards: needed(filledList(diagnosisCard)),
  modalData: record({
    title: filledText,
    badge: reportBadge,
    image: address,
    header: record({ lineOne: filledText, lineTwo: filledText, lineThree: filledText }),
  }),
});

export const diagnosisProgression = record({
  diagnosisDetails: record({ image: address, title: text, diagnosisLabel: text, diagnosisCaption: text }),
  progressBar: record({
    progressFillPercentage: converted(number, (share) => Math.min(Math.max(share, 0), 100)),
    colors: list(color),
    progressLabel: text,
  }),
  /** A coach's card checks its own fields. */
  coachCards: list(anyRecord),
});

export const stickyFooterData = record({
  discountAnimation: address,
  enableKitting: flag,
  kitDiscountData: record({
    nudge: filledText,
    swipeButtonData: record({ label: text, useStaticButton: flag, staticButtonLabel: filledText }),
  }),
  primaryAction: record({
    nudge: filledText,
    primaryCta: record({ label: text, action: filledText, data: record({ appNavigationData: anyRecord }) }),
  }),
});
export type StickyFooterData = Shaped<typeof stickyFooterData>;

const recommendationGroup = record({
  groupId: filledText,
  kitProduct: recommendedProduct,
  breakdownProducts: orElse(list(recommendedProduct), []),
});
export type RecommendationGroup = Shaped<typeof recommendationGroup>;

export const treatmentRecommendations = record({
  title: text,
  badge: reportBadge,
  recommendationGroups: orElse(list(recommendationGroup), []),
  pricingBeforeDiscount: pricingRowData,
  pricingAfterDiscount: pricingRowData,
  stickyFooterData,
  resetDataOnBlur: orElse(flag, false),
  showProductPreviewBottomSheet: orElse(flag, true),
});
