import { View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import type { IBillingSummary, IBillLine } from '@/stores/cart';

import { generateStyles } from './PaymentSummaryV2.styles';
import { Separator } from './Separator';

export interface IPaymentSummaryV2Props {
  /** As the shape `billingSummary` of the cart's store gives it. */
  state?: IBillingSummary;
  /** Each leaves out the lines that the back end keeps from this kind of bill. */
  isBillingSummary?: boolean;
  isPaymentSummary?: boolean;
  /** As the last block of a cart: no frame, no call-out, and room for the footer. */
  hideBottomCallout?: boolean;
}

function BillLine({ line }: { line: IBillLine }) {
  const styles = useThemedStyleSheet(generateStyles);
  if (line.isSeparator) return <Separator />;
  const variant = line.isBoldText ? 'body-base-bold' : 'body-base-regular';
  return (
    <View>
      <View style={styles.line}>
        <Typography variant={variant} color={line.labelColor} style={styles.wrapping}>
          {line.label}
        </Typography>
        <Typography variant={variant} color={line.valueColor} style={styles.value}>
          {line.value}
        </Typography>
      </View>
      {!!line.subText && (
        <Typography variant="tag-regular" color={line.subTextColor}>
          {line.subText}
        </Typography>
      )}
    </View>
  );
}

function Callout({ text, icon, backgroundColor, textColor }: NonNullable<IBillingSummary['bottomCallout']>) {
  const styles = useThemedStyleSheet(generateStyles);
  const { SUCCESS } = useTheme().DLS.COLOR;
  return (
    <View style={[styles.callout, { backgroundColor: backgroundColor ?? SUCCESS[100] }]}>
      <OptimizedImage source={{ uri: icon }} viewWidth="SMALL" resizeMode="contain" style={styles.calloutIcon} />
      <Typography variant="tag-regular" color={textColor ?? SUCCESS[500]} style={styles.wrapping}>
        <RenderHtml>{text}</RenderHtml>
      </Typography>
    </View>
  );
}

/** A bill, line by line as the back end words and colours it. */
export function PaymentSummaryV2({
  state: { title, subtitle, lineItems = [], bottomCallout } = {},
  isBillingSummary = false,
  isPaymentSummary = false,
  hideBottomCallout = false,
}: IPaymentSummaryV2Props) {
  const styles = useThemedStyleSheet(generateStyles);
  if (lineItems.length === 0) return null;
  const isShown = ({ billingSummary = true, paymentSummary = true }: IBillLine) =>
    (billingSummary || !isBillingSummary) && (paymentSummary || !isPaymentSummary);

  return (
    <View testID="paymentSummary" style={styles.bill}>
      <View style={hideBottomCallout && styles.cartHeading}>
        <Typography variant="subheading-bold" role="heading">
          {title}
        </Typography>
        {!!subtitle && (
          <Typography variant="tag-regular" style={styles.subtitle}>
            {subtitle}
          </Typography>
        )}
      </View>
      <View style={[styles.box, hideBottomCallout ? styles.cartBox : styles.framedBox]}>
        <View style={styles.lines}>
          {lineItems.map((line, place) => isShown(line) && <BillLine key={place} line={line} />)}
        </View>
        {!hideBottomCallout && !!bottomCallout?.text && <Callout {...bottomCallout} />}
      </View>
    </View>
  );
}
