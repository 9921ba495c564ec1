import { amount, callback, converted, either, flag, oneOf, orElse, record, type Shaped, text } from '@/core/shape';

/** A link has only texts. */
const toggle = either(
  flag,
  converted(oneOf(['true', 'false']), (word) => word === 'true'),
);

export const webPageParams = record({
  /** A whole address, or a path of the habit site. */
  url: orElse(text, ''),
  /** Names a blog article, when there is no `url`. */
  slug: orElse(text, ''),
  /** "HABIT", "LUMO" and "DIGITAL_WALLET" each name a way in which the page gets the login. */
  from: orElse(text, ''),
  /** Through the hand-off page, for a guest too. */
  forLumo: orElse(toggle, false),
  isThankYouPage: orElse(toggle, false),
  isOrderHistoryPage: orElse(toggle, false),
  /** A page of health data, which is left at once whatever history it has. */
  isRookPage: orElse(toggle, false),
  fetchOrdersData: callback<() => unknown>(),
  /** Names a habit. */
  trackerCode: orElse(text, ''),
  cachePersist: orElse(toggle, false),
  showHeader: orElse(toggle, true),
  height: orElse(amount, 300),
  nativeId: orElse(text, ''),
});
export type WebPageParams = Shaped<typeof webPageParams>;

export const DEFAULT_PARAMS = webPageParams({})!;

export const readWebPageParams = (sent: unknown): WebPageParams => webPageParams(sent) ?? DEFAULT_PARAMS;
