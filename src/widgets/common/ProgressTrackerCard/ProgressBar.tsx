import { Fragment } from 'react';
import { View } from 'react-native';

import { RenderImage } from '../CoachCard';
import type { IStep } from './progress';
import type { generateStyles } from './ProgressTrackerCard.styles';

interface IProgressBarProps {
  steps: readonly IStep[];
  isDelayed: boolean;
  /** Shows how far the order has come. */
  icon?: string;
  styles: ReturnType<typeof generateStyles>;
}

export function ProgressBar({ steps, isDelayed, icon, styles }: IProgressBarProps) {
  const connectors = {
    none: null,
    done: <View style={styles.doneLine} />,
    current: (
      <View style={styles.connector}>
        <View style={isDelayed ? styles.lateLine : styles.doneLine} />
        <RenderImage image={icon} viewWidth="SMALL" styles={styles.icon} />
        <View style={styles.pendingLine} />
      </View>
    ),
    pending: <View style={styles.pendingLine} />,
  };
  const markers = {
    icon: <RenderImage image={icon} viewWidth="HALF" styles={styles.icon} />,
    done: <View style={styles.doneMarker} />,
    pending: <View style={styles.pendingMarker} />,
  };
  return (
    <View style={styles.bar} testID="orderProgressBar">
      {steps.map(({ connector, marker }, position) => (
        <Fragment key={position}>
          {connectors[connector]}
          {markers[marker]}
        </Fragment>
      ))}
    </View>
  );
}
