import {
  address,
  anyRecord,
  anything,
  color,
  either,
  flag,
  list,
  number,
  oneOf,
  openRecord,
  orElse,
  record,
  type Shaped,
  text,
} from '@/core/shape';

/** One way of paying. It keeps the fields that only its own row or screen reads: banks, instalments, a sheet's texts. */
export const paymentMethodEntry = openRecord({
  /** The code of the way of paying; of a group, the group's. */
  method: orElse(text, ''),
  shouldShow: flag,
  /** Where the cart's `paymentInfo` tells what this way costs. */
  paymentInfoKey: text,
  /** "ORDER", or "WALLET" for a top-up. */
  paymentType: text,
  paymentPartner: text,
  /** Goes back to the back end with the payment. */
  paymentInfo: anyRecord,
  analytics: record({ methodType: text, method: text }),
  paymentData: openRecord({ amount: either(number, text), paymentTextCart: text, warningData: anything }),
  display: openRecord({ icon: address, title: text, newTitle: text, subtitle: text }),
  /** Shown inside the open row. */
  innerDisplay: openRecord({ title: text }),
  /** "radio" gives the row a radio button. */
  sectionStyle: text,
  sectionAlignment: oneOf(['top', 'mid', 'bottom']),
  subtitleColor: color,
  colors: record({ tag: color, tagBg: color, linkTag: color, linkTagBg: color }),
  isDisable: flag,
  minAmountLimit: number,
  maxAmountLimit: number,
  emi: openRecord({ minimumAmount: text, maximumAmount: text }),
});
export type PaymentMethodEntry = Shaped<typeof paymentMethodEntry>;

/** A "compound" section is a group of `methods`; any other is itself one way of paying. */
export const paymentSection = openRecord({
  ...paymentMethodEntry.fields,
  sectionType: text,
  sectionTitle: text,
  /** It holds the saved cards. */
  isCard: flag,
  shouldShowChevron: flag,
  methods: list(paymentMethodEntry),
});
export type PaymentSection = Shaped<typeof paymentSection>;

/** The `sections` of an order's or a top-up's payment page. */
export const paymentSections = orElse(list(paymentSection), []);
