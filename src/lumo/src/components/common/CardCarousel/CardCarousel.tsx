/*
 * Renders a promotion card from server data and reports presses of its button. The texts go
 * through `textOf`, and what comes out empty is not drawn; the two background colours fall back to
 * fixed ones instead. A press hands the remaining card props, the action and its data among them,
 * to `reportCardClick` together with the page's actions.
 */
import { View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import { useTheme } from '../../../theme';
import { type ICardAction, type ICardClickActions, reportCardClick } from '../../../utils/cardClick';
import { textOf } from '../../../utils/serverData';
import CustomPressable from '../CustomPressable';
import OptimizedImage from '../OptimizedImage';
import Typography from '../Typography';
import { dynamicBtnStyles, generateStyles } from './CardCarousel.styles';

export interface ICardCarouselProps extends ICardAction {
  title?: string;
  description?: string;
  /**
   * Passed on as it came, without `textOf`, unlike the texts and colours.
   */
  image?: string;
  bgColor?: string;
  /** Without it the card has no button. */
  ctaButtonText?: string;
  ctaBgColor?: string;
  isDisabled?: boolean;
  /** What a press has started is under way. */
  isBusy?: boolean;
  /**
   * The page's handlers; they are kept apart from the card's own data when a press is reported.
   */
  actions?: ICardClickActions;
}

/** A promotion: a few words, a picture and one button. */
export function CardCarousel({ image, isDisabled: isSetDisabled, isBusy, actions, ...card }: ICardCarouselProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { COLOR } = useTheme().DLS;
  // The results come back in the order of the list, so both sides must be changed together.
  const [title, description, label] = [card.title, card.description, card.ctaButtonText].map(textOf);
  // Only a real `true` disables the button; a string such as 'true' or a 1 from the server does
  // not. `isBusy` has no part in this, it just sets `aria-busy`.
  const isDisabled = isSetDisabled === true;
  return (
    <View style={[styles.card, { backgroundColor: textOf(card.bgColor) || '#D3DAE4' }]}>
      <View style={styles.row}>
        <View style={styles.texts}>
          {!!title && (
            <Typography variant="body-base-bold" color={COLOR.TEXT.SECONDARY_TEXT}>
              {title}
            </Typography>
          )}
          {!!description && (
            <Typography variant="tag-regular" color={COLOR.TEXT.SECONDARY_TEXT}>
              {description}
            </Typography>
          )}
        </View>
        <OptimizedImage source={{ uri: image }} viewWidth="HALF" style={styles.picture} />
      </View>
      {!!label && (
        <CustomPressable
          aria-busy={isBusy}
          disabled={isDisabled}
          style={[styles.button, dynamicBtnStyles(textOf(card.ctaBgColor) || '#4a90da', isDisabled)]}
          onPress={() => reportCardClick(card, actions)}
        >
          <Typography variant="cta-label-sm" color={COLOR.NEUTRALS.WHITE}>
            {label}
          </Typography>
        </CustomPressable>
      )}
    </View>
  );
}

/** Page actions that a server-described card wants. */
CardCarousel.actions = ['onCarouselCardClick'];
