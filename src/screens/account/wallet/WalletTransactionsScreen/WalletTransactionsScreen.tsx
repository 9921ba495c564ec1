import { FlatList, StyleSheet, View } from 'react-native';

import { record, text } from '@/core/shape';
import { LoadFailure } from '@/lumo/src/components/common/LoadFailure';
import Loading from '@/lumo/src/components/common/Loading';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import type { IScreenProps } from '@/navigation/routeTable';
import { WalletTransactionItem } from '@/shared/wallet/WalletTransaction';

import { useWalletTransactions } from './useWalletTransactions';

export const transactionsParams = record({ noTransactionsFoundText: text });

export function WalletTransactionsScreen({ route }: IScreenProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { data, isLoading, hasFailed, retry } = useWalletTransactions();
  const emptyText = (
    <Typography variant="subheading-regular" style={styles.empty}>
      {transactionsParams(route.params)?.noTransactionsFoundText}
    </Typography>
  );
  return (
    <View style={styles.page}>
      <Loading isLoading={isLoading} mayLeave />
      {hasFailed ? (
        <LoadFailure onRetry={retry} />
      ) : (
        <FlatList
          data={data}
          keyExtractor={(_, place) => String(place)}
          renderItem={({ item }) => (
            <View style={styles.row}>
              <WalletTransactionItem {...item} />
            </View>
          )}
          ListEmptyComponent={isLoading ? undefined : emptyText}
          contentContainerStyle={styles.list}
        />
      )}
    </View>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: COLOR.NEUTRALS.WHITE },
    list: { flexGrow: 1, padding: SIZE[2], paddingBottom: SIZE[1] },
    row: { marginBottom: SIZE[1] },
    empty: { marginVertical: 'auto', textAlign: 'center' },
  });
