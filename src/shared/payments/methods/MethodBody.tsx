import type { ReactNode } from 'react';
import { View } from 'react-native';

import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useLocalisationContext } from '@/lumo/src/localisation';
import { useTheme } from '@/lumo/src/theme';
import { PAYMENT_CONSTANT } from '@/shared/payments/engine';
import { PayButton } from '@/shared/payments/PayButton';

import { amountOf, buttonLabel, isRowClosed, rowWarning, rupees } from './methodRow';
import { generateStyles } from './sections.styles';
import type { ISoloSectionProps } from './types';

interface IMethodBodyProps {
  row: ISoloSectionProps;
  onPress: () => void;
  /** Stands above the button. */
  children?: ReactNode;
}

/** What a selected method shows, down to its button. */
export function MethodBody({ row, onPress, children }: IMethodBodyProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { TEXT, WARNING } = useTheme().DLS.COLOR;
  const { method, innerDisplay, paymentData = {} } = row.data;
  const warning = rowWarning(paymentData.warningData);
  const { CART_PLACE_ORDER_TEXT } = useLocalisationContext();
  const label = buttonLabel(row, CART_PLACE_ORDER_TEXT);
  const amount = rupees(amountOf(row));
  // The customer sees the amount once: here, unless the button or the next sheet names it.
  const tellsAmount = !label.includes(amount) && method !== PAYMENT_CONSTANT.PARTIAL_COD;
  return (
    <View style={styles.body}>
      {!!innerDisplay?.title && (
        <Typography variant="tag-regular" style={styles.note}>
          <RenderHtml>{innerDisplay.title}</RenderHtml>
        </Typography>
      )}
      {warning?.text && (
        <Typography
          variant="tag-regular"
          color={warning.textColor ?? TEXT.PRIMARY_TEXT}
          style={[styles.warning, { backgroundColor: warning.backgroundColor ?? WARNING[100] }]}
        >
          <RenderHtml>{warning.text}</RenderHtml>
        </Typography>
      )}
      {children}
      {tellsAmount && (
        <Typography variant="body-base-regular">{`${paymentData.paymentTextCart || 'To Pay'} ${amount}`}</Typography>
      )}
      <PayButton testID={`pay-${method}`} label={label} isBusy={isRowClosed(row)} onPress={onPress} />
    </View>
  );
}
