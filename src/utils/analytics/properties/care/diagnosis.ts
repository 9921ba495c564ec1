/*
 * Builds the properties of the diagnosis entry points and cards. The entry points use fixed maps
 * of readers, while the card events rename whatever known fields a card carries, so absent fields
 * other than the page leave no property behind.
 */
import type { Properties, PropertyBuilder } from '../types';
import { properties, text } from '../vocabulary';

export const processDiagnosisEntrypointViewed = properties({
  Page: text('page', ''),
});

export const processDiagnosisEntrypointClicked = properties({
  Page: text('page', ''),
  Redirection: text('redirection'),
});

/**
 * The keys are both the filter and the accepted fields of `DiagnosisCard`: a field added here is
 * typed and reported at once.
 */
const READABLE_KEYS = {
  cardDiagnosis: 'Card Diagnosis',
  page: 'Page',
  cta: 'CTA',
  diagnosisCategory: 'Diagnosis Category',
  diagnosisConcern: 'Diagnosis Concern',
  diagnosisStage: 'Diagnosis Stage',
  diagnosisSeverity: 'Diagnosis Severity',
  redirection: 'Redirection',
  type: 'Bottom Sheet Type',
};

type DiagnosisCard = { readonly [Field in keyof typeof READABLE_KEYS]?: unknown };

/** Cards come with more than the reports know: the rest stays here. */
function convertToReadableKey(card: DiagnosisCard): Properties {
  // A Map finds own entries only, so a card field called `constructor` is dropped instead of
  // matching something inherited from Object.
  const names = new Map(Object.entries(READABLE_KEYS));
  const readable: Properties = {};
  for (const [field, value] of Object.entries(card)) {
    const name = names.get(field);
    if (name) readable[name] = value ?? '';
  }
  return readable;
}

/**
 * The default covers an undefined page only; a null page reaches the converter and becomes blank.
 * So { cta: null, extra: 1 } gives { Page: 'Home', CTA: '' }.
 */
export const processDiagnosisCardViewed: PropertyBuilder<DiagnosisCard> = ({ page = 'Home', ...card }) =>
  convertToReadableKey({ page, ...card });
export const processDiagnosisCardClicked = processDiagnosisCardViewed;
export const processBottomSheetCTAClicked = processDiagnosisCardViewed;
