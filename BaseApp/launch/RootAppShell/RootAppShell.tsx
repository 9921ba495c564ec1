import { useEffect, useState } from 'react';
import { ActivityIndicator, Platform, View } from 'react-native';

import { getCurrentBrand } from '@/config/brand';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';

import { LoadingPicture } from './LoadingPicture';
import { generateStyles } from './RootAppShell.styles';

const TEXTS = [
  'Build healthy habits with Ruzor. Follow steps everyday after your purchase.',
  'This is taking longer than usual...',
  'Our team is diligently working to ensure a smoother and enhanced experience for you',
];
const TIME_FOR_A_TEXT = 5000;

/** Covers the app until it has something to show. */
export function RootAppShell({ visible = false }: { visible?: boolean }) {
  const { COLOR } = useTheme().DLS;
  const styles = useThemedStyleSheet(generateStyles);
  const [step, setStep] = useState(0);
  useEffect(() => {
    if (step === TEXTS.length - 1) return undefined;
    const timer = setTimeout(() => setStep(step + 1), TIME_FOR_A_TEXT);
    return () => clearTimeout(timer);
  }, [step]);

  if (!visible) return null;
  const isPictureShown = step === 0 && Platform.OS === 'ios' && getCurrentBrand() === 'ZV';
  return (
    <View testID="launch-shell" style={styles.cover}>
      {isPictureShown ? (
        <LoadingPicture />
      ) : (
        <>
          <Typography variant="subheading-bold" style={styles.text}>
            {TEXTS[step]}
          </Typography>
          <View style={styles.spinner}>
            <ActivityIndicator accessibilityLabel="Loading" color={COLOR.PRIMARY[500]} />
          </View>
        </>
      )}
    </View>
  );
}
