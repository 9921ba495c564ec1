/*
 * Declares the shapes through which the content of the consultation home and the settings of the
 * consultations are read, and derives their types with `Shaped`, so that a field changes in one
 * place for both. `requestUserContent` applies `consultHomeContent` to its answer, and
 * `fetchDAConfig` applies `daConfig`.
 */
import {
  address,
  anyRecord,
  filledText,
  flag,
  list,
  openRecord,
  orElse,
  record,
  type Shaped,
  text,
} from '@/core/shape';

import { actionCardData, ctaLink } from '../actionCardRecords';
import { appointmentSheetUiConfig } from '../booking-sheet/types';

const fomoCardConfig = record({
  /** This and the subtitle may hold markup. */
  title: filledText,
  subtitle: text,
  bannerImage: address,
  primaryCTAText: text,
  secondaryCTAText: text,
  /** What the primary button runs. */
  link: ctaLink,
});
export type FomoCardConfig = Shaped<typeof fomoCardConfig>;

/**
 * `type` and `disabled` have fallbacks, '' and false. The nested `disabledConfig` has a `link` of
 * its own, separate from the card's.
 */
export const ctaCardData = record({
  type: orElse(text, ''),
  title: text,
  subTitle: text,
  image: address,
  link: ctaLink,
  disabled: orElse(flag, false),
  /** Tells why it is disabled. */
  disabledConfig: fomoCardConfig,
});
export type CtaCardData = Shaped<typeof ctaCardData>;

export const consultHomeContent = record({
  bannerImage: record({ image: address }),
  actionCards: list(actionCardData),
  ctaCards: list(ctaCardData),
  chatStates: record({ messages: list(filledText), doctorIcon: address }),
  trustMarkers: record({ cards: list(record({ mobileImg: address, label: text })) }),
  stepProgressIndicator: record({ config: anyRecord, steps: list(anyRecord), cta: anyRecord, from: filledText }),
});
export type ConsultHomeContent = Shaped<typeof consultHomeContent>;

/**
 * The reschedule texts use the booking sheet's shape, so they come in the same two sets, `ia` and
 * `schedule`.
 */
export const daConfig = openRecord({
  fomoModalConfig: fomoCardConfig,
  cancelCardData: fomoCardConfig,
  rescheduleModalData: appointmentSheetUiConfig,
  /** The settings of the step in which photos are uploaded. */
  imageUploadScreen: anyRecord,
});
export type DaConfig = Shaped<typeof daConfig>;
