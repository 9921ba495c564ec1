import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import type { ITheme } from '../../../theme';
import { useCountDown } from '../CountDownTimmer';
import Typography from '../Typography';

export interface ImCountDownProps {
  /** In milliseconds since the epoch. */
  timestamp: number;
  onFinishCountDown?: () => void;
}

/** The minutes and seconds until a moment that is less than an hour away. */
export function ImCountDown({ timestamp, onFinishCountDown }: ImCountDownProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { time, isFinished } = useCountDown(timestamp);
  const finish = useEffectEvent(() => onFinishCountDown?.());
  useEffect(() => {
    if (isFinished) finish();
  }, [isFinished]);

  return (
    <View role="timer" style={styles.pill}>
      <Typography variant="heading-sm-regular" style={styles.text}>
        {time.minutes}m
      </Typography>
      <Typography variant="heading-sm-regular" style={styles.text}>
        {time.seconds}s
      </Typography>
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    pill: {
      flexDirection: 'row',
      alignSelf: 'center',
      justifyContent: 'center',
      gap: SIZE[0.5],
      paddingVertical: SIZE[0.5],
      paddingHorizontal: SIZE[2],
      borderRadius: BORDER_RADIUS[3],
      backgroundColor: COLOR.BACKGROUND[200],
    },
    text: { color: COLOR.CATEGORY('hair')[400], fontVariant: ['tabular-nums'] },
  });
