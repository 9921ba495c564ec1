import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { AnimationPlayer } from '@/platform/animation';

import { useThemedStyleSheet } from '../../../hooks';
import { textOf } from '../../../utils/serverData';
import CustomPressable from '../CustomPressable';
import OptimizedImage from '../OptimizedImage';
import Typography from '../Typography';
import { generateStyles } from './FallBackScreen.styles';

export interface IFallbackScreenProps {
  /** Address of a picture, or of an animation file when `mediaType` is "LOTTIE". */
  image?: string;
  mediaType?: string;
  title?: string;
  text?: string;
  /** Label of the button. Without one there is no button. */
  CTAlabel?: string;
  /** An outlined button instead of a filled one. */
  isWhiteBg?: boolean;
  actions?: { onClick?: () => void };
  /** Laid over the style of the whole area. */
  stylesConfig?: StyleProp<ViewStyle>;
  /** A picture that the app draws itself, above the title. */
  children?: ReactNode;
}

/** Fills an area that has nothing to show, or failed to. */
export function FallBackScreen({
  image,
  mediaType,
  title,
  text,
  CTAlabel,
  isWhiteBg = false,
  actions,
  stylesConfig,
  children,
}: IFallbackScreenProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const [heading, line, label] = [title, text, CTAlabel].map(textOf);
  return (
    <View style={[styles.container, stylesConfig]}>
      {children}
      {mediaType === 'LOTTIE' && image ? (
        <AnimationPlayer source={{ uri: image }} autoPlay loop style={styles.media} />
      ) : (
        <OptimizedImage source={{ uri: image }} viewWidth="FULL" resizeMode="contain" style={styles.media} />
      )}
      {!!heading && (
        <Typography variant="heading-sm-bold" style={styles.title}>
          {heading}
        </Typography>
      )}
      {!!line && (
        <Typography variant="body-base-light" style={styles.text}>
          {line}
        </Typography>
      )}
      {!!label && (
        <CustomPressable
          hitSlop={8}
          style={[styles.button, isWhiteBg && styles.outlinedButton]}
          onPress={() => actions?.onClick?.()}
        >
          <Typography variant="cta-label-sm" style={[styles.label, isWhiteBg && styles.outlinedLabel]}>
            {label}
          </Typography>
        </CustomPressable>
      )}
    </View>
  );
}
