import { address, anyRecord, filledText, list, number, orElse, record, type Shaped, text } from '@/core/shape';
import { pricingRowData } from '@/shared/report/Pricing';
import { recommendedProduct } from '@/shared/report/TreatmentRecommendationProduct';
import { widgetNode } from '@/widgets/pageShapes';

import { treatmentConcernItem } from '../concern';

const cta = record({
  text,
  /** "PRIMARY" is the outlined button. */
  variant: text,
  link: record({ action: text, appNavigationData: anyRecord }),
  analyticsData: record({ eventName: filledText, properties: anyRecord }),
});

/** No field has a default, since a fetched card is laid over the widget's own. */
export const treatmentCardData = record({
  treatment: record({ label: text, image: address, text }),
  prescription: record({ label: filledText }),
  treatmentPlan: record({
    /** `value` is a percentage. */
    treatmentProgress: record({ text, value: orElse(number, 0) }),
    breakdownProducts: list(recommendedProduct),
    pricingAfterDiscount: pricingRowData,
  }),
  cta: list(cta),
});

export const concernList = record({ concerns: list(treatmentConcernItem) });
export const cardWithConcerns = record({ ...treatmentCardData.fields, ...concernList.fields });
export const concernWidgets = record({ widgets: list(widgetNode) });

export type TreatmentCardData = Shaped<typeof treatmentCardData>;
export type TreatmentCta = Shaped<typeof cta>;
