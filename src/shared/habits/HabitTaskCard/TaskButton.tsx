import { ActivityIndicator, View } from 'react-native';

import CountDownTimmer from '@/lumo/src/components/common/CountDownTimmer';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';
import { EState, type HabitTask } from '@/shared/habits/HabitTask';

import { generateStyles } from './HabitTaskCard.styles';
import type { useTaskActions } from './useTaskActions';

interface ITaskButtonProps extends Pick<HabitTask, 'status' | 'button' | 'success'> {
  run: ReturnType<typeof useTaskActions>;
  nativeId?: string;
}

/** The task's button, or what takes its place: the time to wait, or the word that it is done. */
export function TaskButton({ status, button, success, run, nativeId }: ITaskButtonProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { DIVIDERS, NEUTRALS, PRIMARY, SUCCESS, TEXT } = useTheme().DLS.COLOR;
  const label = (look: HabitTask['button'], color: string) => (
    <>
      <OptimizedImage source={{ uri: look?.icon }} viewWidth="SMALL" style={styles.icon} />
      <Typography variant="cta-label-sm" color={color}>
        {look?.text}
      </Typography>
    </>
  );

  if (status === EState.COMPLETED) {
    if (!success) return null;
    const backgroundColor = success.bgColor ?? convertHexToRGBA(SUCCESS[500], 0.12);
    return <View style={[styles.button, { backgroundColor }]}>{label(success, TEXT.PRIMARY_TEXT)}</View>;
  }
  if (run.timerData.showTimer) {
    return (
      <View style={styles.button}>
        <CountDownTimmer timestamp={run.timerData.timer} actions={{ onFinishCountDown: run.onFinishCountDown }} />
      </View>
    );
  }
  if (!button?.text) return null;
  const isClosed = status === EState.INACTIVE || status === EState.MISSED;
  return (
    <CustomPressable
      nativeID={nativeId}
      accessibilityLabel={button.text}
      aria-busy={run.isLoading}
      disabled={isClosed}
      style={[styles.button, { backgroundColor: isClosed ? DIVIDERS.LIGHT : PRIMARY[500] }]}
      onPress={run.onButtonPress}
    >
      {run.isLoading ? (
        <ActivityIndicator color={NEUTRALS.WHITE} style={styles.spinner} />
      ) : (
        label(button, isClosed ? TEXT.SECONDARY_TEXT : NEUTRALS.WHITE)
      )}
    </CustomPressable>
  );
}
