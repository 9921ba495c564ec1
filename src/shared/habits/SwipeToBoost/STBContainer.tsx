import type { ReactNode } from 'react';
import { View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { TimeLeft } from '@/shared/habits/BoostCountDown';

import type { ISwipeToBoostProps } from './shape';
import { generateStyles } from './styles';

interface ISTBContainerProps extends Pick<ISwipeToBoostProps, 'heading' | 'background'> {
  children?: ReactNode;
}

/** The frame of a boost: what it is, what it brings and how long it lasts. */
export function STBContainer({ heading, background, children }: ISTBContainerProps) {
  const { title, reward, endsInTimer: ends } = heading ?? {};
  const styles = useThemedStyleSheet(generateStyles, {
    timerBackground: ends?.background,
    timerColor: ends?.color,
    timerBorder: ends?.borderColor,
    titleColor: title?.color,
    stbBackgroundColor: background?.background,
    stbBorderColor: background?.borderColor,
    reward,
  });
  return (
    <View style={styles.frame}>
      <OptimizedImage
        source={{ uri: background?.image }}
        viewWidth="FULL"
        resizeMode="stretch"
        style={styles.backdrop}
      />
      <OptimizedImage source={{ uri: background?.bottomImage }} viewWidth="SMALL" style={styles.cornerPicture} />
      {!!(title?.text || reward) && (
        <View style={styles.heading}>
          {!!title?.text && (
            <Typography accessibilityRole="header" variant="subheading-bold" style={styles.title}>
              {title.text}
            </Typography>
          )}
          {reward && (
            <View style={styles.pill}>
              <Typography variant={reward.variant ?? 'tag-bold'} style={styles.pillText}>
                {reward.text}
              </Typography>
            </View>
          )}
        </View>
      )}
      {children}
      <TimeLeft timer={ends?.timer} icon={ends?.icon} color={styles.endsInText.color} style={styles.endsIn}>
        <Typography variant="body-base-regular" style={styles.endsInText}>
          {ends?.text}
        </Typography>
      </TimeLeft>
    </View>
  );
}
