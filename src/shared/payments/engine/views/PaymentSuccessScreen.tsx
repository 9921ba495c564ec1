import { StyleSheet, View } from 'react-native';

import { CIRCULAR_LOADER_ANIMATION } from '@/config/animations';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { AnimationPlayer } from '@/platform/animation';

/** Fills the screen between a payment that has gone through and the thank-you flow. */
export function PaymentSuccessScreen() {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View testID="paymentSuccess" role="alert" accessibilityViewIsModal style={styles.screen}>
      <View style={styles.loader}>
        <AnimationPlayer source={{ uri: CIRCULAR_LOADER_ANIMATION }} autoPlay loop speed={1} style={styles.loader} />
      </View>
      <Typography variant="heading-sm-bold" style={styles.title}>
        Your order is being placed...
      </Typography>
      <Typography variant="body-base-regular" style={styles.note}>
        {'* Please do not, close the app \n or press the back button.'}
      </Typography>
    </View>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE }, DIMENSION }: ITheme) => {
  const side = (DIMENSION.window.width / 360) * 80;
  return StyleSheet.create({
    screen: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: SIZE[2],
      padding: SIZE[2],
      backgroundColor: COLOR.BACKGROUND[200],
    },
    loader: { width: side, height: side },
    title: { textAlign: 'center', color: COLOR.TEXT.PRIMARY_TEXT },
    note: { textAlign: 'center', color: COLOR.TEXT.SECONDARY_TEXT },
  });
};
