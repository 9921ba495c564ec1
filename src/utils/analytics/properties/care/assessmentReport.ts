import { transformPriceToNumber } from '../../../prices';
import type { IAnalyticsDataLayer } from '../../hub/types';
import type { Properties } from '../types';
import { context, flag, orElse, properties, type Reader } from '../vocabulary';

/** The report that the customer has opened last. */
const inReport = (path: string) => context(`reportdata.${path}`, '');

const listInReport =
  (path: string): Reader =>
  (data, dataLayer) => {
    const list = inReport(path)(data, dataLayer);
    return Array.isArray(list) ? list.join(',') : '';
  };

const priceInReport =
  (path: string): Reader =>
  (data, dataLayer) =>
    transformPriceToNumber(inReport(path)(data, dataLayer));

const processReport = properties({
  Category: inReport('rxCategory'),
  'Phone number': context('user.phoneNumber', ''),
  'Overall Score': inReport('scoreCard.score'),
  Products: listInReport('products'),
  Condition: inReport('scoreCard.condition'),
  Diagnosis: inReport('diagnosisCard.diagnosis'),
  'Provisional diagnosis category': orElse(inReport('diagnosisCard.diagnosisData.category'), ''),
  'Provisional diagnosis stage': listInReport('diagnosisCard.diagnosisData.stage'),
  'Provisional diagnosis concern': listInReport('diagnosisCard.diagnosisData.concerns'),
  'Provisional diagnosis severity': listInReport('diagnosisCard.diagnosisData.severity'),
  'Image Available': flag('imageAvailable', false),
});

const RECOMMENDATIONS = 'pageData.widgetData.TREATMENT_RECOMMENDATIONS';

const processPricing = properties({
  'Pricing Before Discount': priceInReport(`${RECOMMENDATIONS}.pricingBeforeDiscount.amount`),
  'Pricing After Discount': priceInReport(`${RECOMMENDATIONS}.pricingAfterDiscount.amount`),
});

export type ReportSeen = Parameters<typeof processReport>[0];

export const processSelfAssessmentReport = (
  data: ReportSeen,
  dataLayer: IAnalyticsDataLayer,
  withPricing = false,
): Properties => ({
  ...processReport(data, dataLayer),
  ...(withPricing && processPricing(data, dataLayer)),
});
