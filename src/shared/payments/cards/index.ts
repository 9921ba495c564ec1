export {
  CARD_CVV,
  CARD_KEY,
  CARD_NAME,
  CARD_NUMBER,
  CARD_VALID_THROUGH,
  checkCardNumberValid,
  checkExpiryDate,
  CVV_KEY,
  EMPTY_CARD,
  EXPIRY_KEY,
  isCvvComplete,
  NAME_KEY,
} from './cardEntry';
export {
  cardSettings,
  cvvLengthOf,
  DEFAULT_CARD_IMAGE,
  type ICardSettings,
  settingsUnder,
  useSavedCardsConfig,
} from './cardsState';
export { findCardFault, isDomestic, MEAL_CARD, NUMBER_FIELD_TEXTS } from './findCardFault';
export { FormField } from './FormField';
export { type ComponentActionsPerform, type ISavedCardsProps, SavedCards } from './SavedCards';
