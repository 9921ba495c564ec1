/*
 * Describes the page data behind both top-up screens as one shape, built from small records, and
 * derives the TypeScript types from it. The fields are grouped by screen in two plain objects,
 * which topUpPage spreads into a single record together with what both share: the bonus tiers, the
 * payment action and the analytics events.
 */
import {
  address,
  anyRecord,
  color,
  filledText,
  flag,
  identifier,
  imageStyle,
  list,
  number,
  orElse,
  record,
  type Shaped,
  text,
  viewStyle,
} from '@/core/shape';
import { rechargeOption } from '@/stores/wallet';

/** An app action, or an analytics event. Without a name nothing happens. */
const namedEvent = record({ event: text, props: anyRecord });
/**
 * Derived from the shape, so the two cannot drift apart; report and payAction take it.
 */
export type INamedEvent = Shaped<typeof namedEvent>;

/**
 * The shorthand text means a field called text that has the shape text.
 */
const heading = record({ text, variant: filledText });
/**
 * This and amountField are plain objects and not records, because each is spread into two larger
 * records that add fields of their own.
 */
const redirect = { text, icon: address, action: text, actionData: anyRecord };
const amountField = { defaultValue: text, rupeeSymbol: text, defaultText: text, placeholder: text };

/**
 * The fields are those of IOffer in the offers row, so a card can be given to OfferItemsList as it
 * is. The amount is text here, but a number in pillAmounts.
 */
const offerCard = record({
  id: identifier,
  offerAmount: text,
  active: flag,
  offerAmountText: text,
  rupeeSymbol: text,
  bonus: text,
  title: text,
  bonusText1: text,
  bonusText2: text,
  bonusText3: text,
});

const bonusTier = record({ lowerLimit: number, upperLimit: number, bonusType: text, bonusValue: number });

/**
 * Both groups end up side by side in topUpPage, so a field name may occur in only one of them;
 * with a repeated name the later spread would replace the earlier shape.
 */
const ofTheTopUpScreen = {
  pageTop: record({
    heading: text,
    rupeeSymbol: text,
    walletImgOrClass: address,
    walletImgOrClassStyles: imageStyle,
    transactionRedirect: record({
      ...redirect,
      iconStyles: imageStyle,
      endText: text,
      nativeIds: record({ containerNativeId: text, startText: text, endText: text }),
    }),
  }),
  minRequirement: record({ offerHeading: text, title: text }),
  bestOffers: record({ cards: list(offerCard) }),
  userAmount: record({ ...amountField, title: text }),
  pillAmounts: list(record({ id: identifier, amount: number, rupeeSymbol: text })),
  pageBottom: record({ cta: text }),
  themePallets: record({ textColor: color, backgroundColorLight: color, backgroundColor: color }),
};

/**
 * Entries of whyUseZVCard.list have the same three fields as the props of WhyUseCard, so they can
 * be spread into it.
 */
const ofTheRechargeScreen = {
  rechargeWidget: record({ heading }),
  inputField: record({ ...amountField, suggestionText: text, isEditable: flag, disabledColor: color, heading }),
  rechargeData: record({ list: list(rechargeOption), config: viewStyle, heading: text, headingVariant: filledText }),
  whyUseZVCard: record({ heading: text, list: list(record({ image: address, text, subText: text })) }),
  button: record({ label: text, subText: text, color, background: color, subTextColor: color }),
  balanceContainer: record({
    title: text,
    image: address,
    rupeeSymbol: text,
    config: viewStyle,
    transactionRedirect: record({ ...redirect, showRedirect: flag }),
  }),
  noCostEmi: record({
    enableNoCostEmi: flag,
    /** The lowest that is offered instalments. */
    amount: number,
    buttonLabel: text,
    buttonLabelColor: color,
    buttonBgColor: color,
    buttonSubText: text,
    buttonSubTextColor: color,
  }),
  /** The card screen reads it. */
  cardData: anyRecord,
};

/** All that the two top-up screens show. */
export const topUpPage = record({
  ...ofTheTopUpScreen,
  ...ofTheRechargeScreen,
  // A gap is a tier too: the last one's limit is the maximum.
  bonusAmountTiers: list(orElse(bonusTier, {})),
  /** Starts the payment. */
  lumoEvent: namedEvent,
  lumoAnalytics: record({
    walletViewed: namedEvent,
    walletViewedThroughRoute: namedEvent,
    proceedToPayClicked: namedEvent,
    offerItemClicked: namedEvent,
  }),
});
/**
 * Adding a field to topUpPage changes this type by itself.
 */
export type ITopUpPage = Shaped<typeof topUpPage>;
