/*
 * Draws the entry form for a new card and tells its parent whether that card can be paid with. The
 * typed values live in one form object, while each edit of the number also starts a lookup whose
 * answer gives brand, country and issuer. From both, every render works out anew the fault, the
 * CVV length, the brand picture and whether the form is complete. Payment itself stays outside:
 * `renderProps` gets the disabled flag, a function that collects the pay data and the number. The
 * verdict on an invalid number and the chosen bank are the parent's state too, and come in as
 * props.
 */
import { type ReactNode, useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import {
  CARD_CVV,
  CARD_KEY,
  CARD_NAME,
  CARD_NUMBER,
  CARD_VALID_THROUGH,
  checkExpiryDate,
  CVV_KEY,
  cvvLengthOf,
  DEFAULT_CARD_IMAGE,
  EMPTY_CARD,
  EXPIRY_KEY,
  findCardFault,
  FormField,
  type ICardSettings,
  isCvvComplete,
  NAME_KEY,
  NUMBER_FIELD_TEXTS,
} from '@/shared/payments/cards';
import type { PayOptions } from '@/shared/payments/engine';

import type { IPaymentData } from '../hand-over/payParams';
import { brandImageOf } from './brandImageOf';
import { Callout } from './Callout';
import { CvvHelp, CvvHelpButton, type ICvvBanner } from './CvvHelp';
import { type IEmiBank, matchEmiBank } from './emiBanks';
import { InfoBanner, SupportedCards } from './Notices';
import { SelectBank } from './SelectBank';
import { useCardRange } from './useCardRange';

interface ICreditAndDebitCardProps
  extends IPaymentData, Pick<ICardSettings, 'provider' | 'errorState' | 'cvvLengthOnCardType' | 'callout'> {
  /**
   * Compared with the brand when the picture is chosen, and handed to the fault check as well.
   */
  paymentInfoKey?: string;
  /**
   * Without it the help button isn't drawn, so the help can't be opened either.
   */
  cvvBannerData?: ICvvBanner;
  infoBannerData?: ICardSettings['infoBanner'];
  supportedCardData?: ICardSettings['supportedCard'];
  /** False once a press on the button has found the number invalid. */
  isNotValidNumber: boolean;
  /**
   * Called with true on each edit of the number; setting it to false is left to the parent.
   */
  setIsNotValidNumber: (isNotValidNumber: boolean) => void;
  /**
   * Turns on the bank row and the matching of the card's issuer against the banks.
   */
  noCostEmi?: boolean;
  supportedBanks?: readonly IEmiBank[];
  selectedBank?: IEmiBank;
  /** The bank chooser is open. */
  modalVisible?: boolean;
  setModalVisible?: (modalVisible: boolean) => void;
  /** Draws the pay button. */
  renderProps: (isFormDisabled: boolean, getPayData: () => PayOptions, cardNumber: string) => ReactNode;
}

/** 19 digits and their blanks. */
const LONGEST_NUMBER = 23;
/**
 * "MM/YY" is five characters. The field takes no more, and a shorter text such as "12/3" keeps the
 * form incomplete.
 */
const EXPIRY_LENGTH = 5;
/**
 * Takes the place of any other error under the number while the lookup has failed. The hook tries
 * again by itself, so the customer needn't do anything.
 */
const NOT_CHECKED = 'We could not check this card yet. Trying again…';

/** The form for a new card. */
export function CreditAndDebitCard(props: ICreditAndDebitCardProps) {
  const { amount, method, paymentType, paymentPartner, paymentInfo, analytics } = props;
  const { paymentInfoKey, provider, noCostEmi, supportedBanks = [], selectedBank, cvvBannerData } = props;
  const styles = useThemedStyleSheet(generateStyles);
  const { control, getValues } = useForm({ defaultValues: EMPTY_CARD });
  // The values come back in the order of the names, so both lists must change together. Watching
  // them redraws the form on each edit.
  const [cardNumber, expiryDate, cvv, name] = useWatch({ control, name: [CARD_KEY, EXPIRY_KEY, CVV_KEY, NAME_KEY] });
  const { status, cardProvider, cardProviderCountry, bank, lookUp } = useCardRange();
  // Kept in state because a render may have no new picture to offer, and then the last one has to
  // stay.
  const [brandImage, setBrandImage] = useState(DEFAULT_CARD_IMAGE);
  const [tokenize, setTokenize] = useState(false);
  const [isCvvHelpOpen, setIsCvvHelpOpen] = useState(false);

  // Texts from the settings replace the usual ones key by key; without `errorState` the usual ones
  // stand.
  const texts = { ...NUMBER_FIELD_TEXTS, ...props.errorState };
  // While the issuer is "", neither fact speaks against the card: `noEmiForCard` is false and
  // `matchProviderBank` true. Outside no-cost EMI the result is undefined, and spreading it below
  // adds nothing.
  const emiFacts = noCostEmi ? matchEmiBank(bank, supportedBanks, selectedBank) : undefined;
  const facts = { cardNumber, paymentInfoKey, cardProvider, cardProviderCountry, ...emiFacts };
  // In both states brand, country and issuer are "", so a fault judged now would rest on blanks.
  // The form is held back instead, until the lookup has answered.
  const isUnchecked = status === 'running' || status === 'failed';
  const fault = isUnchecked ? undefined : findCardFault(facts);
  // A fault found from the lookup goes before the verdict of the last press. The result is a key
  // into `texts`, not the message itself.
  const numberError = fault ?? (props.isNotValidNumber ? undefined : 'invalidCardNumberText');
  const isExpired = checkExpiryDate(expiryDate);
  // Depends on the brand, so both the longest CVV the field takes and the length that counts as
  // complete can change once the lookup answers.
  const cvvLength = cvvLengthOf(cardProvider, props.cvvLengthOnCardType);
  // Undefined means "leave the picture", whereas "" means "show none". When a range reaches six
  // characters the lookup starts running, so the old picture stays until the answer comes instead
  // of flickering.
  const newImage = isUnchecked
    ? undefined
    : brandImageOf({ paymentInfoKey, cardProvider, cardProviderCountry, provider });
  // Setting state while rendering makes React render again at once. The comparison with
  // `brandImage` ends that after one round, and the check against undefined, not for truthiness,
  // lets "" through to clear the picture.
  if (newImage !== undefined && newImage !== brandImage) setBrandImage(newImage);

  const invalidCard = !cardNumber || !!fault || isUnchecked;
  // A name of blanks alone counts as empty.
  const isRestComplete =
    expiryDate.length === EXPIRY_LENGTH && !isExpired && isCvvComplete(cvv, cvvLength) && name.trim() !== '';

  // Reads the fields when it is called, not when it is drawn, so the press sends what stands in
  // the form at that moment. The raw field values go along under their form keys.
  const getPayData = (): PayOptions => ({
    amount,
    method,
    paymentType,
    paymentPartner,
    paymentInfo,
    analytics,
    ...getValues(),
    tokenize,
  });

  function followNumber(typed: string): void {
    // The verdict belonged to the number as it was pressed; an edit withdraws it, and the next
    // press has to judge again.
    props.setIsNotValidNumber(true);
    // Not awaited: the answer arrives through the hook's state, and the hook drops one that
    // belongs to an earlier range.
    void lookUp(typed);
  }

  return (
    <>
      <InfoBanner {...props.infoBannerData} />
      <SupportedCards {...props.supportedCardData} />
      {noCostEmi && (
        <SelectBank
          label={selectedBank?.label}
          isOpen={props.modalVisible}
          onPress={() => props.setModalVisible?.(true)}
        />
      )}
      <FormField
        state={{
          control,
          name: CARD_KEY,
          label: CARD_NUMBER,
          error: status === 'failed' ? NOT_CHECKED : numberError && texts[numberError],
          hint: selectedBank && texts.noBankSelectedText.replace('__BANK__', selectedBank.label),
        }}
        textFieldConfig={{ keyboardType: 'numeric', maxLength: LONGEST_NUMBER, autoComplete: 'cc-number' }}
        actions={{ onEdit: followNumber }}
      >
        {!!brandImage && (
          <OptimizedImage source={{ uri: brandImage }} viewWidth="SMALL" resizeMode="contain" style={styles.brand} />
        )}
      </FormField>
      <View style={styles.pair}>
        <FormField
          state={{
            control,
            name: EXPIRY_KEY,
            label: CARD_VALID_THROUGH,
            error: isExpired ? 'Invalid expiry date' : '',
          }}
          textFieldConfig={{ keyboardType: 'numeric', maxLength: EXPIRY_LENGTH, placeholder: 'MM/YY' }}
          inputContainerStyles={styles.expiry}
        />
        <FormField
          state={{ control, name: CVV_KEY, label: CARD_CVV }}
          textFieldConfig={{
            keyboardType: 'numeric',
            maxLength: cvvLength,
            autoComplete: 'cc-csc',
            isSecureInput: true,
          }}
          inputContainerStyles={styles.cvv}
        >
          {cvvBannerData && <CvvHelpButton isOpen={isCvvHelpOpen} onPress={() => setIsCvvHelpOpen(!isCvvHelpOpen)} />}
        </FormField>
      </View>
      {isCvvHelpOpen && <CvvHelp {...cvvBannerData} />}
      <FormField
        state={{ control, name: NAME_KEY, label: CARD_NAME }}
        textFieldConfig={{ autoCapitalize: 'words', autoComplete: 'cc-name' }}
      />
      <Callout state={props.callout} action={{ setUnsetShouldTokenize: setTokenize }} />
      {props.renderProps(invalidCard || !isRestComplete, getPayData, cardNumber)}
    </>
  );
}

/**
 * Expiry and CVV share the row 5 to 3: of 160 points left after the gap, they get 100 and 60.
 */
const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    brand: { width: SIZE[5], height: SIZE[3.5] },
    pair: { flexDirection: 'row', gap: SIZE[1.5] },
    expiry: { flex: 5 },
    cvv: { flex: 3 },
  });
