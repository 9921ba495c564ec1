import { View } from 'react-native';

import { DashedLineHorizontal } from '@/lumo/src/components/common/DashedLineHorizontal';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import { SO_STRINGS } from '../shell/strings';
import type { ICharges } from './paymentSummary';
import { generateStyles } from './summary.styles';

function Line({ label, value, isBold = false }: { label: string; value: string; isBold?: boolean }) {
  const styles = useThemedStyleSheet(generateStyles);
  const look = isBold
    ? ({ variant: 'body-base-bold' } as const)
    : ({ variant: 'tag-regular', style: styles.secondary } as const);
  return (
    <View accessible style={styles.line}>
      <Typography {...look}>{label}</Typography>
      <Typography {...look}>{value}</Typography>
    </View>
  );
}

export function SessionDetails(charges: ICharges) {
  const { amountPaid, paymentMethod, platformCharge, sessionCharge, timeSpent, totalTime, pendingAmount } = charges;
  const styles = useThemedStyleSheet(generateStyles);
  const divider = <DashedLineHorizontal width="100%" strokeWidth={1} />;
  return (
    <>
      <Typography role="heading" variant="body-base-bold">
        {SO_STRINGS.sessionDetails}
      </Typography>
      <View style={styles.card}>
        <View style={styles.details}>
          <Line label={SO_STRINGS.timeSpent} value={timeSpent} />
          <Line isBold label={SO_STRINGS.totalTime} value={totalTime} />
          {divider}
          <Line label={SO_STRINGS.sessionCharge} value={sessionCharge} />
          <Line label={SO_STRINGS.platformCharge} value={platformCharge} />
          {divider}
          <Line isBold label={SO_STRINGS.amountPaid} value={amountPaid} />
          <Typography variant="tag-regular">{SO_STRINGS.paymentMethod + paymentMethod}</Typography>
        </View>
        {!!pendingAmount && (
          <View style={styles.pending}>
            <Line isBold label={SO_STRINGS.pendingAmount} value={pendingAmount} />
          </View>
        )}
      </View>
    </>
  );
}
