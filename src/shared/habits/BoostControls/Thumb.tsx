import { createContext, use } from 'react';
import { ActivityIndicator, type ImageStyle, StyleSheet, View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { AnimationPlayer } from '@/platform/animation';

interface IThumbContent {
  isBusy?: boolean;
  isAnimated?: boolean;
  uri?: string;
  pictureStyle?: ImageStyle;
}

/** The rail forgets a drag under way when it gets another thumb, so the one thumb reads here what to show. */
export const ThumbContent = createContext<IThumbContent>({});

export function Thumb() {
  const styles = useThemedStyleSheet(generateStyles);
  const { PRIMARY } = useTheme().DLS.COLOR;
  const { isBusy, isAnimated, uri, pictureStyle } = use(ThumbContent);
  if (isBusy) return <ActivityIndicator accessibilityLabel="Please wait" color={PRIMARY[500]} />;
  return (
    // A browser would drag the picture and not the thumb.
    <View pointerEvents="none" style={isAnimated && styles.frame}>
      {isAnimated && uri ? (
        <AnimationPlayer key={uri} source={{ uri }} autoPlay loop style={styles.content} />
      ) : (
        <OptimizedImage source={{ uri }} viewWidth="SMALL" style={[styles.content, pictureStyle]} />
      )}
    </View>
  );
}

const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    frame: { borderRadius: SIZE[2], overflow: 'hidden' },
    content: { width: SIZE[4], height: SIZE[4] },
  });
