import { StyleSheet, View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { formatPrice } from '@/utils/prices';

import type { ITransactionEntry } from './shape';

/** Money that came into the wallet or left it. The list around it sets the gaps. */
export function WalletTransactionItem({ cashbackPoints, redeemedDate = 'No Date', orderId }: ITransactionEntry) {
  const isCredit = (cashbackPoints ?? 0) > 0;
  const styles = useThemedStyleSheet(getStyles, { isCredit });
  return (
    <View accessible style={styles.row}>
      <View style={styles.facts}>
        {!!orderId && (
          <>
            <Typography variant="tag-regular" style={styles.quiet}>
              Order No
            </Typography>
            <Typography variant="tag-bold">{`# ${orderId}`}</Typography>
          </>
        )}
        <Typography variant="tag-regular" style={styles.quiet}>
          {redeemedDate}
        </Typography>
      </View>
      {cashbackPoints !== undefined && (
        <Typography variant="body-base-bold" style={styles.amount}>
          {`${isCredit ? '+' : '-'}₹${formatPrice(Math.abs(cashbackPoints))}`}
        </Typography>
      )}
    </View>
  );
}

const getStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme, { isCredit }: { isCredit: boolean }) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1],
      padding: SIZE[2],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.BACKGROUND[100],
    },
    facts: { flex: 1 },
    quiet: { color: COLOR.TEXT.SECONDARY_TEXT },
    amount: { color: isCredit ? COLOR.SUCCESS[500] : COLOR.ERROR[500] },
  });
