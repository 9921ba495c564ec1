/*
 * Describes the data a diagnosis block may bring, and derives the types from the same
 * descriptions, so a field changed here changes its type too. The shapes nest: a block holds
 * cards, a card holds the steps of its sheet, and a step holds products. Lists that components
 * walk without a check fall back to empty ones here.
 */
import {
  address,
  anyRecord,
  color,
  converted,
  filledText,
  flag,
  list,
  openRecord,
  orElse,
  record,
  type Shaped,
  text,
} from '@/core/shape';
import { appointmentSheetUiConfig } from '@/stores/appointments';

const diagnosisAnalyticsData = openRecord({
  cta: text,
  diagnosisCategory: text,
  diagnosisConcern: text,
  diagnosisStage: text,
  diagnosisSeverity: text,
  diagnosisAge: text,
});
export type DiagnosisAnalyticsData = Shaped<typeof diagnosisAnalyticsData>;

/**
 * `concerns` falls back to an empty list because the product row maps over it directly; `pricing`
 * has no fallback and is read with `?.`.
 */
const diagnosisProduct = openRecord({
  sku: text,
  urlKey: text,
  image: address,
  name: text,
  pricing: record({ actualPrice: text, discountedPrice: text, discountText: text }),
  concerns: orElse(list(record({ label: text, text })), []),
});
export type DiagnosisProduct = Shaped<typeof diagnosisProduct>;

/**
 * Fields here have no fallbacks, so readers give `description` and `products` their own defaults.
 */
export const diagnosisSheetStep = record({
  heading: text,
  subHeading: filledText,
  image: address,
  description: list(filledText),
  products: list(diagnosisProduct),
  crossIcon: address,
  cta: record({ label: filledText, actionParams: record({ actionName: text, params: anyRecord }) }),
});
export type DiagnosisSheetStep = Shaped<typeof diagnosisSheetStep>;

/**
 * With `analyticsData` falling back to an empty record, its fields can be read straight from a
 * card.
 */
const provisionalDiagnosisCard = record({
  heading: text,
  selected: orElse(flag, false),
  description: text,
  image: address,
  video: address,
  modalContents: orElse(list(diagnosisSheetStep), []),
  analyticsData: orElse(diagnosisAnalyticsData, {}),
});
export type ProvisionalDiagnosisCardData = Shaped<typeof provisionalDiagnosisCard>;

/** An empty record is a misfit. */
export const provisionalDiagnosis = converted(
  record({
    header: record({ image: address, text, backgroundColor: color }),
    body: record({ heading: text, subHeading: text, cards: list(provisionalDiagnosisCard) }),
    staticData: record({ nativeIds: record({ card: text }) }),
    rxCategories: list(filledText),
    bookAppointmentData: record({ title: text, subtitle: text, uiConfig: appointmentSheetUiConfig.fields.ia }),
  }),
  (block) => (Object.keys(block).length > 0 ? block : undefined),
);
export type ProvisionalDiagnosisData = Shaped<typeof provisionalDiagnosis>;
