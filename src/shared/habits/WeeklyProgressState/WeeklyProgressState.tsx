import { StyleSheet, View } from 'react-native';

import { iconUrl } from '@/config/origins';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { Completed, InActive, InComplete, Missed } from '@/shared/habits/CircularProgress';
import { EState } from '@/shared/habits/HabitTask';

import type { IProgressDay } from './shape';

export interface IDayActions {
  onItemClick: (day: IProgressDay) => void;
}

/** One day of the week's row. */
export function WeeklyProgressState({ item, actions }: { item: IProgressDay; actions?: Partial<IDayActions> }) {
  const styles = useThemedStyleSheet(generateStyles);
  const { state, progress = 0, day, date, active = false } = item;
  if (!state) return null;
  return (
    <CustomPressable
      accessibilityLabel={[day, date, state.toLowerCase()].filter(Boolean).join(', ')}
      aria-selected={active}
      disabled={state === EState.INACTIVE}
      style={styles.day}
      onPress={() => actions?.onItemClick?.(item)}
    >
      <View style={styles.badge}>
        <ShowState state={state} progress={progress} />
      </View>
      <ShowLabel label={day} />
      <ShowLabel label={date} variant="tag-regular" />
      <ShowActive active={active} />
    </CustomPressable>
  );
}

WeeklyProgressState.actions = ['onItemClick'];

function ShowState({ state, progress }: { state: string; progress: number }) {
  switch (state.toUpperCase()) {
    case EState.INACTIVE:
      return <InActive />;
    case EState.INCOMPLETE:
      return <InComplete value={progress} />;
    case EState.MISSED:
      return <Missed />;
    case EState.COMPLETED:
      return <Completed />;
    default:
      return null;
  }
}

function ShowLabel({ label, variant = 'body-base-bold' }: { label?: string; variant?: string }) {
  return label ? <Typography variant={variant}>{label}</Typography> : null;
}

function ShowActive({ active }: { active: boolean }) {
  const styles = useThemedStyleSheet(generateStyles);
  const { BRAND_TEXT } = useTheme().DLS.COLOR.TEXT;
  if (!active) return <View style={styles.dot} />;
  return (
    <OptimizedImage source={{ uri: iconUrl('dot') }} viewWidth="SMALL" tintColor={BRAND_TEXT} style={styles.dot} />
  );
}

const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    day: { alignItems: 'center', gap: SIZE[0.25] },
    badge: { alignItems: 'center', justifyContent: 'center', width: SIZE[5], height: SIZE[5] },
    dot: { width: SIZE[0.75], height: SIZE[0.75] },
  });
