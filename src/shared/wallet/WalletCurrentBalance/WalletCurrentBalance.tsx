import { StyleSheet, View } from 'react-native';

import { number, orElse, record, type Shaped } from '@/core/shape';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { formatPrice } from '@/utils/prices';
import { behindShape } from '@/widgets/runtime';

export const walletCurrentBalance = record({ balance: orElse(number, 0) });
export type IWalletCurrentBalanceProps = Shaped<typeof walletCurrentBalance>;

/** What the wallet holds, in large figures. */
export const WalletCurrentBalance = behindShape(walletCurrentBalance, WalletCurrentBalanceView);

function WalletCurrentBalanceView({ balance }: IWalletCurrentBalanceProps) {
  const styles = useThemedStyleSheet(getStyles, { hasMoney: balance > 0 });
  return (
    <View
      accessible
      role="img"
      accessibilityLabel={`Current Wallet Balance ₹${formatPrice(balance)}`}
      style={styles.block}
    >
      <Typography variant="heading-sm-bold">Current Wallet Balance</Typography>
      <View style={styles.line}>
        <Typography variant="heading-md-bold" style={styles.figure}>
          ₹
        </Typography>
        <Typography
          variant="heading-3xl-bold"
          nativeID="walletBalance"
          accessibilityLabel="walletBalance"
          style={styles.figure}
        >
          {formatPrice(balance)}
        </Typography>
      </View>
    </View>
  );
}

const getStyles = ({ DLS: { COLOR, SIZE } }: ITheme, { hasMoney }: { hasMoney: boolean }) =>
  StyleSheet.create({
    block: { gap: SIZE[1], padding: SIZE[2] },
    line: { flexDirection: 'row', alignItems: 'baseline', gap: SIZE[0.5] },
    figure: { color: hasMoney ? COLOR.SUCCESS[500] : COLOR.ERROR[500] },
  });
