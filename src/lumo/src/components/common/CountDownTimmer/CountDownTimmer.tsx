import { noop } from 'es-toolkit';
import { Fragment, useEffect } from 'react';
import { View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import { textOf } from '../../../utils/serverData';
import OptimizedImage from '../OptimizedImage';
import Typography from '../Typography';
import { generateStyles } from './CountDownTimmer.styles';
import { shownUnits } from './shownUnits';
import { useCountDown } from './useCountDown';

export interface ICountDownTimmerProps {
  /** The moment to count down to, in milliseconds since the epoch. */
  timestamp?: number;
  icon?: string;
  /** Stands before the numbers. */
  timerText?: string;
  /** What follows each number. */
  text?: { day?: string; hour?: string; min?: string; sec?: string };
  config?: { color?: string };
  /** Leaves out the seconds from an hour on, and the minutes too from a day on. */
  hideSeconds?: boolean;
  actions?: { onFinishCountDown?: (isFinished: true) => void };
}

/** The time left until a moment, such as 04h:09m:30s. */
export function CountDownTimmer({
  timestamp = 0,
  icon,
  timerText,
  text,
  config,
  hideSeconds = false,
  actions,
}: ICountDownTimmerProps) {
  const styles = useThemedStyleSheet(generateStyles, { color: config?.color });
  const { time, isFinished } = useCountDown(timestamp);
  const labels = {
    days: text?.day ?? 'd',
    hours: text?.hour ?? 'h',
    minutes: text?.min ?? 'm',
    seconds: text?.sec ?? 's',
  };

  const onFinishCountDown = actions?.onFinishCountDown ?? noop;
  useEffect(() => {
    if (isFinished) onFinishCountDown(true);
  }, [isFinished, onFinishCountDown]);

  return (
    <View accessible accessibilityRole="timer" style={styles.row}>
      <OptimizedImage source={{ uri: icon }} viewWidth="SMALL" style={styles.icon} />
      <Typography variant="tag-bold" style={styles.caption}>
        {textOf(timerText)}
      </Typography>
      {shownUnits(time, hideSeconds).map((unit, index) => (
        <Fragment key={unit}>
          {index > 0 && (
            <Typography variant="tag-bold" style={styles.colon}>
              :
            </Typography>
          )}
          <Typography variant="tag-bold" style={styles.number}>
            {time[unit] + textOf(labels[unit])}
          </Typography>
        </Fragment>
      ))}
    </View>
  );
}
