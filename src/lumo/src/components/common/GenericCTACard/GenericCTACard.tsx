/*
 * Draws a card with a picture over a bar that holds a text and an arrow, and reports a press to
 * the page. The whole card is one pressable, so the arrow is only a drawing with no handler of its
 * own. What is to happen at a press comes in with the state and goes back out unread; the page
 * acts on it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import { useTheme } from '../../../theme';
import { textOf } from '../../../utils/serverData';
import CustomPressable from '../CustomPressable';
import OptimizedImage from '../OptimizedImage';
import Typography from '../Typography';
import { getStyles } from './GenericCTACard.styles';
import { RightArrowButton } from './RightArrowButton';

interface ICtaClick {
  ctaText: string;
  /** What the page is to do, and with what. */
  action: string;
  actionData: object;
  eventData: object;
}

/**
 * Each field may be missing; the card fills the gaps before it reports a press.
 */
export interface ICtaCardState extends Partial<ICtaClick> {
  ctaImageUrl?: string;
}

export interface IGenericCTACardProps {
  state?: ICtaCardState;
  actions?: { onConsultCardClicked?: (click: ICtaClick) => void };
}

/** Half as wide as the screen: a picture over a call to action. */
export function GenericCTACard({ state, actions }: IGenericCTACardProps) {
  const styles = useThemedStyleSheet(getStyles);
  const { PRIMARY } = useTheme().DLS.COLOR;
  // These defaults make sure that a click carries all four fields even for a card without state.
  // The text is reported as it came in, while the one on the card goes through `textOf`.
  const { ctaText = '', ctaImageUrl, action = '', actionData = {}, eventData = {} } = state ?? {};
  return (
    <CustomPressable
      style={styles.genericCTAContainer}
      onPress={() => actions?.onConsultCardClicked?.({ action, actionData, eventData, ctaText })}
    >
      <LinearGradient
        start={{ x: 0, y: 1 }}
        end={{ x: 0, y: 0 }}
        colors={['rgba(34, 84, 138, 0.17)', 'rgba(34, 84, 138, 0.00)']}
        style={styles.genericCTAImageContainer}
      >
        <OptimizedImage source={{ uri: ctaImageUrl }} viewWidth="FULL" style={styles.genericCTAImage} />
      </LinearGradient>
      <View style={styles.genericCTABottomContainer}>
        <Typography variant="body-base-bold" color={PRIMARY[500]} numberOfLines={2} style={styles.text}>
          {textOf(ctaText)}
        </Typography>
        <RightArrowButton />
      </View>
    </CustomPressable>
  );
}
