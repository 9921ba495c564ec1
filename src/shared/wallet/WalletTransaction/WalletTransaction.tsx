import { StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { walletTransaction } from './shape';
import { WalletTransactionItem } from './WalletTransactionItem';

export type IWalletTransactionProps = WidgetProps<typeof walletTransaction, { viewAll: () => void }>;

/** The wallet's latest transactions, and the way to all of them. */
export const WalletTransaction = behindShape(walletTransaction, WalletTransactionView);

function WalletTransactionView({ transactions, actions }: IWalletTransactionProps) {
  const styles = useThemedStyleSheet(getStyles);
  return (
    <View style={styles.block}>
      <View style={styles.header}>
        <Typography variant="heading-sm-bold" role="heading" style={styles.title}>
          Recent Transaction
        </Typography>
        <CustomPressable hitSlop={12} onPress={() => actions.viewAll?.()}>
          <Typography variant="cta-label-sm" style={styles.link}>
            View all
          </Typography>
        </CustomPressable>
      </View>
      {transactions.map((entry, index) => (
        <WalletTransactionItem key={index} {...entry} />
      ))}
    </View>
  );
}
WalletTransactionView.actions = ['viewAll'];

const getStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    block: { gap: SIZE[1], padding: SIZE[2] },
    header: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1], marginBottom: SIZE[1] },
    title: { flex: 1 },
    link: { color: COLOR.CATEGORY('hair')[400] },
  });
