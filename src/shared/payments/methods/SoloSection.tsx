/*
 * Draws one method: its head and, while it is active and not disabled, the body with the pay
 * button. Pressing that button runs proceed, which opens a form, opens the partial payment sheet,
 * links a LazyPay account or pays at once. The card method differs, as cardOffer decides whether
 * it shows the saved cards, the row for a new card, or both. Payment options come from
 * payOptionsOf on these paths, so they agree on amount and method.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { navigate } from '@/core/navigation/navigationRef';
import { SCREENS } from '@/core/navigation/screenNames';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { SavedCards } from '@/shared/payments/cards';
import { PAYMENT_CONSTANT as CODE } from '@/shared/payments/engine';
import { SimplePayModal } from '@/shared/payments/pay-later';

import { MethodBody } from './MethodBody';
import { MethodHead } from './MethodHead';
import { amountOf, payOptionsOf, rowExtras, rowFlags } from './methodRow';
import { generateStyles } from './sections.styles';
import type { ISoloSectionProps } from './types';

/** Where the customer says more before paying. */
const FORMS = new Map<string, 'CardPayment' | 'NoCostEmiPayment' | 'NetBankingPayment'>([
  [CODE.CARD, SCREENS.CARD_PAYMENT],
  [CODE.NO_COST_EMI, SCREENS.NO_COST_EMI_PAYMENT],
  [CODE.NET_BANKING, SCREENS.NET_BANKING_PAYMENT],
]);

/**
 * Methods with a form go there first. LazyPay goes to linking only while its account isn't linked;
 * once it is, it falls through to handleOnPay like the methods without a special step.
 */
function proceed(row: ISoloSectionProps): void {
  const { data, cardsState, actions } = row;
  const { handleOnPay, componentActionsPerform } = actions;
  const options = payOptionsOf(row);
  const form = FORMS.get(data.method);
  const extras = rowExtras(data);
  if (form) {
    // The form reads its banks and texts from the method's own record.
    navigate(form, {
      ...data,
      paymentData: { ...options, paymentInfoKey: data.paymentInfoKey },
      cardsState: { ...cardsState, ...extras?.cardsState },
      actions: {
        // The form's options are spread last and so win. The group's section stands first to fill
        // in for a form that doesn't send it back.
        handleOnPay: (entered: typeof options) => handleOnPay({ section: options.section, ...entered }),
        componentActionsPerform,
      },
    });
  } else if (data.method === CODE.PARTIAL_COD) actions.openPartialCod();
  else if (data.method === CODE.LAZYPAY && rowFlags(row).showLinkTag)
    actions.linkLazyPay(options, extras?.otpScreenData);
  else handleOnPay(options);
}

/**
 * Keeps the modal's visibility to itself, and takes its total from amountOf, so the instalments
 * split the same amount that the button pays.
 */
function Instalments(row: ISoloSectionProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const [showModal, setShowModal] = useState(false);
  return (
    <>
      <CustomPressable hitSlop={8} onPress={() => setShowModal(true)}>
        <Typography variant="tag-bold" style={styles.link}>
          See the instalments
        </Typography>
      </CustomPressable>
      <SimplePayModal
        totalAmount={amountOf(row)}
        data={rowExtras(row.data)?.modalData}
        showModal={showModal}
        actions={{ handleSimplModalToggle: () => setShowModal(false) }}
      />
    </>
  );
}

/**
 * Lays the chosen card over the row's ordinary options. hasOnlyOneMethod is held back when a row
 * for a new card follows: a group of one method with newCard set shows two things to choose from.
 */
function OwnCards(row: ISoloSectionProps) {
  const { cardsState, group, actions, cardOffer } = row;
  return (
    <SavedCards
      cardsState={cardsState}
      amount={amountOf(row)}
      isPaymentLoading={row.isPaymentLoading}
      isSavedCardActive={row.isActive}
      sectionIndex={row.index}
      handleAccordionToggle={actions.handleAccordionToggle}
      componentActionsPerform={actions.componentActionsPerform}
      paymentInfoMethods={row.paymentInfoMethods}
      isCardAvailableInPreferred={group?.isCard}
      isCardMethodAtIndexZero={group?.isCardMethodAtIndexZero}
      hasOnlyOneMethod={group?.hasOnlyOneMethod && !cardOffer.newCard}
      handleOnSavedCardPayDebounce={(cardData, isSavedCard, tokenize) =>
        actions.handleOnPay({
          ...payOptionsOf(row),
          cardData,
          isSavedCard,
          tokenize,
          savedCardsCount: cardsState.cards.length,
        })
      }
    />
  );
}

/** One way of paying, alone on the page or in a group. */
export function SoloSection(row: ISoloSectionProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { data, group, cardOffer, isActive, shouldShowBorder } = row;
  const isCard = data.method === CODE.CARD;
  // Methods other than cards have a row of their own in any case. A card has one only for entering
  // a new card; otherwise the saved cards stand alone.
  const hasOwnRow = !isCard || cardOffer.newCard;
  // Inside a group a row gets at most a border, and none if it has no row of its own. Outside a
  // group it gets the card frame, plus the style that sectionAlignment names.
  const frame = group
    ? hasOwnRow && shouldShowBorder && styles.border
    : [styles.card, data.sectionAlignment && styles[data.sectionAlignment]];
  // The first section is open from the start, so a disabled method can be active without a press.
  // Checking isDisable here keeps its pay button away.
  return (
    <View style={frame}>
      {isCard && cardOffer.savedCards && <OwnCards {...row} />}
      {hasOwnRow && <MethodHead {...row} />}
      {hasOwnRow && isActive && !data.isDisable && (
        <MethodBody row={row} onPress={() => proceed(row)}>
          {data.method === CODE.SIMPLPAYIN3 && <Instalments {...row} />}
        </MethodBody>
      )}
    </View>
  );
}
