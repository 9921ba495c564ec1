import { StyleSheet, View } from 'react-native';

import CartAppShell from '@/lumo/src/components/common/CartAppShell';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import Header from '@/navigation/header';
import { useExit, useGoBack } from '@/navigation/hooks';
import { PageFailure } from '@/shared/checkout/PageFailure';

import type { Step } from './nextStep';

function Failure({ onRetry }: { onRetry?: () => void }) {
  const goBack = useGoBack();
  return (
    <>
      <Header title="Checkout" haveBackIcon onBackPress={() => goBack()} />
      <PageFailure onRetry={onRetry} />
    </>
  );
}

/** A screen on the way: it shows the cart's skeleton, or a failure, until `step` names the screen that takes its place. */
export function Interstitial({ step, onRetry }: { step: Step; onRetry?: () => void }) {
  const styles = useThemedStyleSheet(generateStyles);
  useExit(step.kind === 'leave' ? step : undefined);
  return <View style={styles.page}>{step.kind === 'fail' ? <Failure onRetry={onRetry} /> : <CartAppShell />}</View>;
}

const generateStyles = ({ DLS: { COLOR } }: ITheme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: COLOR.BACKGROUND[200] },
  });
