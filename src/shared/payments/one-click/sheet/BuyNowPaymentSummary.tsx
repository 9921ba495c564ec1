import { useState } from 'react';
import { View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import { AnimationPlayer } from '@/platform/animation';
import type { IPDPConfig } from '@/stores/app-utilities';
import { findValueFromId, formatPrice } from '@/utils/prices';

import { ITEM_TOTAL, WALLET_AMOUNT, WALLET_CASHBACK } from '../constants';
import type { ISummaryRow } from '../shapes';
import { generateStyles } from './cards.styles';
import { FoldButton } from './ChevronV2';
import { BuyNowAmountSummary, BuyNowSavingSummary } from './summaryRows';

interface IBuyNowPaymentSummaryProps extends NonNullable<IPDPConfig['buyNowPaymentSummary']> {
  totalPayableAmount: number;
  totalSaving?: number;
  amountSummary: readonly ISummaryRow[];
  savingSummary: readonly ISummaryRow[];
}

function Amounts({
  totalPayableAmount,
  totalSaving,
  amountSummary,
  toPayText = 'To Pay :',
  walletUsedText = 'used from ZV Wallet',
  totalWalletUsedText = 'Wohoo! ZV Wallet covered your entire order value',
}: IBuyNowPaymentSummaryProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { TEXT } = useTheme().DLS.COLOR;
  const [showAmountSummary, setShowAmountSummary] = useState(false);
  const totalAmount = findValueFromId(amountSummary, ITEM_TOTAL);
  const totalWalletAmountUsed = findValueFromId(amountSummary, WALLET_AMOUNT);
  // Shipping can lift the sum above the item total, which is then no price to strike through.
  const isReduced = totalAmount >= totalPayableAmount && !(totalWalletAmountUsed === 0 && totalSaving === 0);
  const walletLine =
    totalPayableAmount === 0 ? totalWalletUsedText : `(₹${formatPrice(totalWalletAmountUsed)} ${walletUsedText})`;
  return (
    <View style={styles.part}>
      {showAmountSummary && <BuyNowAmountSummary amountSummary={amountSummary} />}
      <View style={styles.row}>
        <View style={styles.texts}>
          <View style={styles.payLine}>
            <Typography variant="body-base-bold">{`${toPayText} ₹${formatPrice(totalPayableAmount)}`}</Typography>
            {isReduced && (
              <Typography
                variant="body-base-regular"
                style={styles.struck}
              >{`₹${formatPrice(totalAmount)}`}</Typography>
            )}
          </View>
          {totalWalletAmountUsed > 0 && !showAmountSummary && (
            <Typography variant="x-small" style={styles.note}>
              {walletLine}
            </Typography>
          )}
        </View>
        <FoldButton
          label="Price details"
          isOpen={showAmountSummary}
          onChange={setShowAmountSummary}
          color={TEXT.SECONDARY_TEXT}
        />
      </View>
    </View>
  );
}

function Savings({
  totalSaving,
  savingSummary,
  saveText = 'Saved',
  saveSubtext = 'on your order',
  saveIcon,
}: IBuyNowPaymentSummaryProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const green = useTheme().DLS.COLOR.SUCCESS[500];
  const [showSavingSummary, setShowSavingSummary] = useState(false);
  if (!totalSaving) return null;
  const totalWalletSaving = findValueFromId(savingSummary, WALLET_CASHBACK);
  return (
    <View style={[styles.part, styles.savings]}>
      <View style={styles.tightRow}>
        {!!saveIcon && (
          <View accessible testID="payOnlineSliderImage" style={styles.icon}>
            <AnimationPlayer source={{ uri: saveIcon }} autoPlay loop speed={1} style={styles.icon} />
          </View>
        )}
        <Typography variant="body-base-regular" color={green} style={styles.texts}>
          <Typography variant="body-base-bold" color={green}>{`${saveText} ₹${formatPrice(totalSaving)}`}</Typography>
          {` ${saveSubtext}!`}
        </Typography>
        {!!totalWalletSaving && (
          <FoldButton
            label="Your savings"
            isOpen={showSavingSummary}
            onChange={setShowSavingSummary}
            stokeWidth={1.2}
            color={green}
          />
        )}
      </View>
      {showSavingSummary && <BuyNowSavingSummary savingSummary={savingSummary} />}
    </View>
  );
}

/** What is to pay and what is saved, each with its rows folded away. */
export function BuyNowPaymentSummary(props: IBuyNowPaymentSummaryProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.priceBox}>
      <Amounts {...props} />
      <Savings {...props} />
    </View>
  );
}
