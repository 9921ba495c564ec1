import { imageUrl } from '@/config/origins';
import { address, color, filledText, flag, list, needed, orElse, record, type Shaped, text } from '@/core/shape';
import { DEFAULT_CARD_IMAGE } from '@/shared/payments/cards';

const pageTexts = record({
  sectionName: orElse(text, 'Saved Cards'),
  /** For the events. */
  entryPoint: orElse(text, 'My Profile'),
  deleteText: orElse(filledText, 'Delete'),
  NoCardsText: orElse(text, 'No saved payment methods found'),
  backupCardImage: orElse(address, DEFAULT_CARD_IMAGE),
  noCardImage: orElse(address, imageUrl('card')),
});

const deleteModal = record({
  title: text,
  description: list(text),
  /** Any type but "DELETE" keeps the card. */
  buttons: list(
    record({ type: text, text: needed(filledText), textColor: color, backgroundColor: color, borderColor: color }),
  ),
});
export type IDeleteModalData = Shaped<typeof deleteModal>;

/** What the account reads of the cards' settings, beyond what the payment does. */
export const savedCardsPage = record({
  savedCardsConfigHydration: orElse(flag, false),
  paymentMethodsPage: orElse(pageTexts, pageTexts({})!),
  deleteModalData: deleteModal,
});
