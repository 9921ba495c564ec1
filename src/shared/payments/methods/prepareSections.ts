/*
 * Fills the sections of an order's page with the amounts, warnings and subtitles of its cart,
 * looked up in paymentInfo by key. Rows of a group are done first, then the section around them.
 * The sent objects are copied and never changed, so the same sections can be prepared again for
 * another cart. Without paymentInfo only the title for CRED rows in groups is set.
 */
import type { PaymentMethodEntry, PaymentSection } from '@/shared/payments/engine';
import type { IPaymentInfo } from '@/stores/cart';

import { PAYMENT_SECTION_TYPES } from './sectionTypes';

const { CARD, CRED, SOLO } = PAYMENT_SECTION_TYPES;
const DEFAULT_KEY = 'CART_AND_NET_BANKING';

interface IOrder {
  paymentInfo?: IPaymentInfo;
  credSubText?: string;
}

const withInnerTitle = <Entry extends PaymentMethodEntry>(entry: Entry, title: string): Entry => ({
  ...entry,
  innerDisplay: { ...entry.innerDisplay, title },
});

/** Only an entry that names its own key has a subtitle. */
function withSubtitle<Entry extends PaymentMethodEntry>(entry: Entry, paymentInfo: IPaymentInfo): Entry {
  // The empty string replaces a subtitle that was sent, so a text from elsewhere can't stand
  // beside this cart's amount.
  const subtitle = (entry.paymentInfoKey && paymentInfo[entry.paymentInfoKey]?.dynamicText) || '';
  return { ...entry, display: { ...entry.display, subtitle } };
}

function prepareMethod(sent: PaymentMethodEntry, group: PaymentSection, { paymentInfo, credSubText }: IOrder) {
  const entry = sent.method === CRED && credSubText ? withInnerTitle(sent, credSubText) : sent;
  // The row's own key wins, then the group's, then the default. An empty key on the group is kept
  // by ?? and leaves the row with the price it was sent with.
  const key = entry.paymentInfoKey || (group.paymentInfoKey ?? DEFAULT_KEY);
  if (!paymentInfo || !key) return entry;
  // A key that the cart doesn't know clears the sent amount instead of keeping it.
  const { totalAmount: amount = '', warningData = '' } = paymentInfo[key] ?? {};
  const priced = { ...entry, paymentData: { ...entry.paymentData, amount, warningData } };
  return group.method === CARD ? withSubtitle(priced, paymentInfo) : priced;
}

function prepareSection(sent: PaymentSection, order: IOrder): PaymentSection {
  const { paymentInfo, credSubText } = order;
  let section = sent.methods ? { ...sent, methods: sent.methods.map((it) => prepareMethod(it, sent, order)) } : sent;
  if (!paymentInfo) return section;
  if (sent.sectionType === SOLO) {
    const { totalAmount, paymentText, warningData } = paymentInfo[sent.paymentInfoKey || DEFAULT_KEY] ?? {};
    const paymentData = { ...sent.paymentData, amount: totalAmount, paymentTextCart: paymentText, warningData };
    section = { ...section, paymentData };
  }
  // A section counts as CRED by its key or by its method.
  if (credSubText && [sent.paymentInfoKey, sent.method].includes(CRED)) section = withInnerTitle(section, credSubText);
  return withSubtitle(section, paymentInfo);
}

/** The page's sections are the same for every cart. This gives them the amounts and texts of one. */
export const prepareSections = (sections: readonly PaymentSection[], order: IOrder): PaymentSection[] =>
  sections.map((section) => prepareSection(section, order));
