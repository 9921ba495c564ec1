/*
 * Draws a card with icon, title and balance, and below a divider a row that leads to the
 * transactions. The card doesn't navigate by itself: a press hands the redirect from its state
 * back to the owner, who decides what to do with it. WalletRecharge passes it on to the event
 * switch.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import DividerSection from '@/lumo/src/components/common/DividerSection';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

/**
 * Names an action and the data that goes with it. Both may be missing, and the handler in
 * useWalletRecharge ignores a redirect without an action.
 */
export interface IRedirect {
  action?: string;
  actionData?: Readonly<Record<string, unknown>>;
}

export interface IBalanceComponentProps {
  state?: {
    title?: string;
    image?: string;
    /**
     * Printed directly after the symbol, without grouping or rounding. An empty string together
     * with an empty symbol leaves the place blank.
     */
    amount?: string | number;
    rupeeSymbol?: string;
    config?: StyleProp<ViewStyle>;
    /**
     * Left out altogether, this still shows the second row, since showRedirect counts as true.
     * Only an explicit false removes the row and its divider.
     */
    transactionRedirect?: IRedirect & { text?: string; icon?: string; showRedirect?: boolean };
  };
  /**
   * Required holds because the card fills the gaps before the call: a missing action arrives as an
   * empty string, missing data as an empty object.
   */
  actions?: { viewTransactionsRedirect?: (redirect: Required<IRedirect>) => void };
}

/** The balance as a card, with the way to the transactions. */
export function BalanceComponent({ state = {}, actions }: IBalanceComponentProps) {
  // These defaults replace undefined only. An owner that doesn't know the balance yet must pass an
  // empty amount, or the card shows 0.
  const { title, image, amount = 0, rupeeSymbol = '', config, transactionRedirect = {} } = state;
  const { text, icon, action = '', actionData = {}, showRedirect = true } = transactionRedirect;
  const styles = useThemedStyleSheet(getStyles);
  // The owner's config comes after the card style and so wins. The link row is low, and hitSlop
  // extends its touch area by 10 on each side.
  return (
    <View style={[styles.card, config]}>
      <View style={styles.row}>
        <OptimizedImage
          source={{ uri: image }}
          viewWidth="SMALL"
          accessible
          testID="balanceCardWalletIcon"
          style={styles.icon}
        />
        <Typography variant="body-base-regular" accessible testID="balanceCardTitle" style={styles.title}>
          {title}
        </Typography>
        <Typography variant="heading-sm-bold" accessible testID="walletBalanceAmount" style={styles.amount}>
          {`${rupeeSymbol}${amount}`}
        </Typography>
      </View>
      {showRedirect && (
        <>
          <DividerSection config={{ divider: styles.divider }} />
          <CustomPressable
            hitSlop={10}
            style={styles.row}
            onPress={() => actions?.viewTransactionsRedirect?.({ action, actionData })}
          >
            <Typography variant="tag-regular" accessible testID="balanceCardSubTitle" style={styles.link}>
              {text}
            </Typography>
            <OptimizedImage
              source={{ uri: icon }}
              viewWidth="SMALL"
              accessible
              testID="balanceCardNextIcon"
              style={styles.arrow}
            />
          </CustomPressable>
        </>
      )}
    </View>
  );
}

/**
 * Both rows share one style. In each the text takes the free width with flex 1, which pushes the
 * amount or the arrow to the right edge.
 */
const getStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    card: {
      marginHorizontal: SIZE[2],
      paddingHorizontal: SIZE[2],
      paddingVertical: SIZE[1.5],
      borderWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
      borderRadius: BORDER_RADIUS[2],
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1] },
    icon: { width: SIZE[4], height: SIZE[4], borderRadius: BORDER_RADIUS[2], backgroundColor: COLOR.BACKGROUND[200] },
    title: { flex: 1, color: COLOR.TEXT.BRAND_TEXT },
    amount: { color: COLOR.TEXT.BRAND_TEXT },
    divider: { marginVertical: SIZE[1.5] },
    link: { flex: 1, color: COLOR.TEXT.SECONDARY_TEXT },
    arrow: { width: SIZE[3], height: SIZE[3] },
  });
