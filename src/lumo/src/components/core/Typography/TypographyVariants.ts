import type { TypographyVariant } from '../../../theme';

/** The text styles by the names of the core library. */
export const TypographyVariants = {
  X_SMALL: 'x-small',
  TAG_REGULAR: 'tag-regular',
  TAG_BOLD: 'tag-bold',
  CTA_LABEL_SMALL: 'cta-label-sm',
  CTA_LABEL_BIG: 'cta-label-lg',
  BODY_BASE_LIGHT: 'body-base-light',
  BODY_BASE_REGULAR: 'body-base-regular',
  BODY_BASE_BOLD: 'body-base-bold',
  SUBHEADING_REGULAR: 'subheading-regular',
  SUBHEADING_BOLD: 'subheading-bold',
  HEADING_SMALL_REGULAR: 'heading-sm-regular',
  HEADING_SMALL_BOLD: 'heading-sm-bold',
  HEADING_MEDIUM_BOLD: 'heading-md-bold',
} as const satisfies Record<string, TypographyVariant>;
