import { type ComponentProps, Fragment } from 'react';
import { View } from 'react-native';

import { DashedLineHorizontal } from '@/lumo/src/components/common/DashedLineHorizontal';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';

import type { ISummaryRow } from '../shapes';
import { generateStyles } from './cards.styles';

function Row({ row, variant }: { row: ISummaryRow; variant: ComponentProps<typeof Typography>['variant'] }) {
  const styles = useThemedStyleSheet(generateStyles);
  const { SECONDARY_TEXT } = useTheme().DLS.COLOR.TEXT;
  return (
    <View style={[styles.summaryRow, { backgroundColor: row.backgroundColor }]}>
      <Typography variant={variant} color={row.titleColor ?? SECONDARY_TEXT} style={styles.texts}>
        {row.title}
      </Typography>
      <Typography variant={variant} color={row.valueColor ?? SECONDARY_TEXT}>
        {row.value}
      </Typography>
    </View>
  );
}

export function BuyNowAmountSummary({ amountSummary }: { amountSummary: readonly ISummaryRow[] }) {
  return amountSummary.map((row, place) => (
    <Fragment key={row.id ?? place}>
      <Row row={row} variant="body-base-regular" />
      {row.showDashedLine && <DashedLineHorizontal width="100%" height={1} strokeWidth={1} />}
    </Fragment>
  ));
}

export function BuyNowSavingSummary({ savingSummary }: { savingSummary: readonly ISummaryRow[] }) {
  return savingSummary.map((row, place) => <Row key={row.id ?? place} row={row} variant="tag-regular" />);
}
