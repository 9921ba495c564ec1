import { anyRecord, record, text } from '@/core/shape';

/** The route parameters of all chats; each reads its own. */
export const chatParams = record({
  /** Travel with every request of the form. */
  rawDetails: anyRecord,
  waCategory: text,
  /** Where the chat was opened from. */
  entrypoint: text,
  formType: text,
  formSource: text,
  source: text,
});
