/*
 * Lists the saved cards as radio rows and opens a CVV field with a pay button under the selected
 * one. A choice, or else a preselected first card, counts only while the parent keeps the card
 * method active and the card's brand isn't disabled. The typed code lives in one form for all
 * rows, is measured against the selected brand's length, and is cleared as the card and code go to
 * the payment callback.
 */
import { noop } from 'es-toolkit';
import { useEffect, useEffectEvent, useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { transitionAnimation } from '@/lumo/src/utils/transitionAnimation';
import { PayButton } from '@/shared/payments/PayButton';
import type { SavedCard } from '@/stores/checkout/useSavedCardsStore';
import { formatPrice } from '@/utils/prices';

import { CVV_KEY, EMPTY_CARD, isCvvComplete } from './cardEntry';
import { type CardsState, cvvLengthOf, settingsUnder } from './cardsState';
import { FormField } from './FormField';
import { SavedCardRow } from './SavedCardRow';

/** "SAVED_CARDS": they are shown or, with `isChecked`, a new one is being saved. */
export type ComponentActionsPerform = (type: 'SAVED_CARDS', isViewed?: boolean, box?: { isChecked: boolean }) => void;

export interface ISavedCardsProps {
  cardsState?: CardsState;
  /** The card method is the selected one of its group. */
  isSavedCardActive?: boolean;
  /** Selects the card method. */
  handleAccordionToggle?: (sectionIndex: number, animation: () => void) => void;
  sectionIndex?: number;
  amount?: number | string;
  /** Its button shows that it is busy, and takes no press. */
  isPaymentLoading?: boolean;
  /**
   * Gets a copy of the card with the typed code added.
   */
  handleOnSavedCardPayDebounce?: (card: SavedCard & { cvv: string }, isSavedCard: true, tokenize: true) => void;
  componentActionsPerform?: ComponentActionsPerform;
  /** By brand. */
  paymentInfoMethods?: Readonly<Record<string, { readonly isDisabled?: boolean } | undefined>>;
  isCardMethodAtIndexZero?: boolean;
  /**
   * Works only together with `isCardMethodAtIndexZero`, and gives way to a card that the customer
   * has chosen.
   */
  preselectFirstCard?: boolean;
  /** Under the header of a card group, the list has no round corners at its top. */
  isCardAvailableInPreferred?: boolean;
  /** No other row follows, so the list ends the group. */
  hasOnlyOneMethod?: boolean;
}

/** The customer's cards; the chosen one asks for its CVV. */
export function SavedCards({
  cardsState = {},
  isSavedCardActive = false,
  handleAccordionToggle = noop,
  sectionIndex = 0,
  amount = '',
  isPaymentLoading = false,
  handleOnSavedCardPayDebounce = noop,
  componentActionsPerform = noop,
  paymentInfoMethods = {},
  isCardMethodAtIndexZero = false,
  preselectFirstCard = false,
  isCardAvailableInPreferred = false,
  hasOnlyOneMethod = false,
}: ISavedCardsProps) {
  const styles = useThemedStyleSheet(generateStyles);
  // Cards stay hidden unless `showSavedCards` is set, even if some are there.
  const cards = (cardsState.showSavedCards && cardsState.cards) || [];
  const { control, getValues, setValue } = useForm({ defaultValues: EMPTY_CARD });
  // Watched, so that the button follows each typed digit.
  const cvv = useWatch({ control, name: CVV_KEY });
  // By its token, so that a list that changes can't put another card behind the typed code.
  const [chosenToken, setChosenToken] = useState<string>();
  const [wasActive, setWasActive] = useState(isSavedCardActive);
  // Done while rendering and not in an effect, so that the old choice is never drawn. The
  // condition ends the repetition, since the next pass finds both values equal. Only the change to
  // inactive clears the choice: a press on a card sets it while the method is still inactive, and
  // clearing on activation would lose it.
  if (wasActive !== isSavedCardActive) {
    setWasActive(isSavedCardActive);
    if (!isSavedCardActive) setChosenToken(undefined);
  }

  // Text compares by content, so a new array with the same cards doesn't count as a change. Two
  // cards give "v,a", and an empty list gives '', which isn't reported.
  const tokens = cards.map(({ card_token }) => card_token).join();
  // Calls the latest callback without making it a dependency, so a new function from the parent
  // causes no second report.
  const reportShown = useEffectEvent(() => componentActionsPerform('SAVED_CARDS'));
  useEffect(() => {
    if (tokens) reportShown();
  }, [tokens]);

  // Must stay below the hooks, which have to run in the same order at each render.
  if (cards.length === 0) return null;

  const isDisabled = ({ card_brand = '' }: SavedCard) => paymentInfoMethods[card_brand]?.isDisabled === true;
  const preselected = preselectFirstCard && isCardMethodAtIndexZero ? cards[0] : undefined;
  // A token that has left the list finds nothing, and the preselected card, if there is one, takes
  // over.
  const chosen = cards.find(({ card_token }) => card_token === chosenToken) ?? preselected;
  // A disabled card isn't replaced by the next one: if the first card is preselected but disabled,
  // none is selected.
  const selected = isSavedCardActive && chosen && !isDisabled(chosen) ? chosen : undefined;
  const cvvLength = cvvLengthOf(selected?.card_brand, cardsState.cvvLengthOnCardType);
  const ownProviders = cards.map(({ card_brand }) => settingsUnder(cardsState, card_brand).provider ?? {});
  // The shared brand settings come first, then the last non-empty set found under a card's brand,
  // which replaces whole entries of the same name. If VISA has such settings and the AMEX after it
  // has none, those of VISA are used for the entire list.
  const provider = { ...cardsState.provider, ...ownProviders.findLast((own) => Object.keys(own).length > 0) };

  function select(card: SavedCard): void {
    // The toggle would deselect a method that is selected already.
    if (!isSavedCardActive) handleAccordionToggle(sectionIndex, transitionAnimation);
    // Set even if the method isn't active yet: the row shows as selected once the parent activates
    // it.
    setChosenToken(card.card_token);
  }

  function pay(card: SavedCard): void {
    // From the form itself, which a first press has emptied before the view knows.
    const typed = getValues(CVV_KEY);
    // Checked here again, because the button's state comes from the last render and may lag behind
    // the form.
    if (!isCvvComplete(typed, cvvLength)) return;
    // Cleared before the callback runs, with `typed` keeping the code to send. This bypasses the
    // field's own editing, so the field doesn't ask for the code again.
    setValue(CVV_KEY, '');
    handleOnSavedCardPayDebounce({ ...card, cvv: typed }, true, true);
  }

  // Rows are compared with `selected` by identity, which works because it comes from this same
  // array. Should two cards share a token, the index keeps their keys apart and only the first
  // opens. The code field leaves with its row, but the form stays here, so what was typed moves on
  // to the next chosen card.
  return (
    <View style={[styles.list, !isCardAvailableInPreferred && styles.roundTop, hasOnlyOneMethod && styles.roundBottom]}>
      {cards.map((card, index) => (
        <View key={`${card.card_token}${index}`} style={styles.card}>
          <SavedCardRow
            card={card}
            brand={provider[card.card_brand ?? '']}
            isSelected={card === selected}
            isDisabled={isDisabled(card)}
            onPress={() => select(card)}
          />
          {card === selected && (
            <View style={styles.payment}>
              <FormField
                state={{ control, name: CVV_KEY }}
                textFieldConfig={{
                  placeholder: 'cvv',
                  isSecureInput: true,
                  maxLength: cvvLength,
                  keyboardType: 'numeric',
                  autoComplete: 'cc-csc',
                  testID: 'cardCvvInput',
                  accessibilityLabel: 'cardCvvInput',
                }}
                inputContainerStyles={styles.cvv}
              />
              <PayButton
                testID="pay-CARD"
                label={`Pay ₹${formatPrice(amount)}`}
                disabled={!isCvvComplete(cvv, cvvLength)}
                isBusy={isPaymentLoading}
                style={styles.pay}
                onPress={() => pay(card)}
              />
            </View>
          )}
        </View>
      ))}
    </View>
  );
}

/**
 * The list clips its content, or the rows' corners would stick out of the rounded ones.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    list: { overflow: 'hidden', backgroundColor: COLOR.BACKGROUND[200] },
    roundTop: { borderTopLeftRadius: BORDER_RADIUS[1], borderTopRightRadius: BORDER_RADIUS[1] },
    roundBottom: { borderBottomLeftRadius: BORDER_RADIUS[1], borderBottomRightRadius: BORDER_RADIUS[1] },
    card: { borderBottomWidth: STROKE[2], borderColor: COLOR.DIVIDERS.LIGHT },
    payment: {
      flexDirection: 'row',
      alignItems: 'flex-start',
      gap: SIZE[1.5],
      paddingHorizontal: SIZE[2],
      paddingBottom: SIZE[2],
    },
    cvv: { width: SIZE[12] },
    pay: { flex: 1 },
  });
