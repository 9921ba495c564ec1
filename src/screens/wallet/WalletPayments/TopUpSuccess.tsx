import { ScrollView, StyleSheet, View } from 'react-native';

import { animationUrl } from '@/config/origins';
import Button from '@/lumo/src/components/common/Button';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { AnimationPlayer } from '@/platform/animation';
import type { PaymentResult } from '@/shared/payments/engine';

interface ITopUpSuccessProps {
  result: PaymentResult;
  successLabel: string;
  onGoOn: () => void;
}

export function TopUpSuccess({ result, successLabel, onGoOn }: ITopUpSuccessProps) {
  const styles = useThemedStyleSheet(getStyles);
  const [amount, bonus] = [Math.round(result.amount ?? 0), Math.round(result.bonusAmount ?? 0)];
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.page}>
      <View style={styles.animation}>
        <AnimationPlayer
          source={{ uri: animationUrl('payment-success') }}
          autoPlay
          loop
          speed={1}
          style={styles.animation}
        />
      </View>
      <View role="alert" aria-live="polite" accessible style={styles.facts}>
        <Typography variant="subheading-light">{`Transaction Id: ${result.order_id}`}</Typography>
        <View style={styles.amounts}>
          <Typography variant="heading-sm-bold" style={styles.amount}>{`₹${amount}`}</Typography>
          {bonus > 0 && (
            <Typography variant="subheading-regular" style={styles.bonus}>{`+ ${bonus}(Bonus)`}</Typography>
          )}
        </View>
        <Typography variant="heading-sm-regular">Added Successfully</Typography>
      </View>
      <View style={styles.button}>
        <Button fullWidth textVariant="cta-label-lg" onPress={onGoOn}>
          {successLabel}
        </Button>
      </View>
    </ScrollView>
  );
}

const getStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    screen: { backgroundColor: COLOR.BACKGROUND[200] },
    page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: SIZE[2], padding: SIZE[2] },
    animation: { width: 300, height: 300 },
    facts: { alignItems: 'center', gap: SIZE[1] },
    amounts: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1] },
    amount: { color: COLOR.SUCCESS[500] },
    bonus: {
      paddingHorizontal: SIZE[1],
      borderRadius: BORDER_RADIUS[1],
      color: COLOR.SUCCESS[500],
      backgroundColor: COLOR.SUCCESS[100],
    },
    button: { alignSelf: 'stretch', marginTop: SIZE[2] },
  });
