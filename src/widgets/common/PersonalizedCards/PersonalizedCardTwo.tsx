/*
 * Draws the result card as nested boxes: an outer one for margins, a frame in the footer's colour,
 * and on it the card with its rows and button. The rows are handed to ResultSection one by one,
 * which picks the drawing by type. The footer lies in the frame below the card and is left out
 * when the page sends none.
 */
import { View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import { recordsOf, textOf } from '@/lumo/src/utils/serverData';

import { doesObjectExist } from '../../actions';
import { CardButton } from './CardButton';
import type { IPersonalizedCard, IPersonalizedCardProps } from './personalizedCard';
import { generateStyles } from './PersonalizedCardTwo.styles';
import { type IResultSection, ResultSection } from './ResultSection';
import { useViewReport } from './useViewReport';

export interface ICareResult extends IPersonalizedCard {
  backgroundColor?: string;
  /** Of the text above a doctor's lines. */
  textColor?: string;
  /**
   * Drawn in the order given. Entries may be null, and recordsOf has to sort those out before a
   * row reads its fields.
   */
  cardDataSections?: readonly (IResultSection | null)[];
  footer?: {
    /** Shows behind the card too. */
    backgroundColor?: string;
    /** May hold simple markup. */
    label?: string;
    /**
     * Black if missing or empty, like the text above a doctor's lines.
     */
    textColor?: string;
    image?: string;
  } | null;
}

/** What came of an assessment: pictures, a result in percent, the doctor who looked at it. */
export function PersonalizedCardTwo({ state, actions, ifApplyMarginHorizontal }: IPersonalizedCardProps<ICareResult>) {
  // Lets a card without a state be drawn: no rows, no footer, just the button in the default
  // colours.
  const card = state ?? {};
  // Needs a from in the first state to report anything, and stays silent on later changes.
  useViewReport(card, actions);
  const { footer, marginBottom } = card;
  const styles = useThemedStyleSheet(generateStyles, { marginBottom, ifApplyMarginHorizontal });
  // BACKGROUND[100] fills the frame and BACKGROUND[200] the card when the page sends no colours.
  // The frame needs its colour even without a footer, as it shows at the card's corners.
  const { BACKGROUND, NEUTRALS } = useTheme().DLS.COLOR;
  // Filtered once up here, because isLast compares an index with the length of this same list.
  const sections = recordsOf(card.cardDataSections);
  return (
    <View style={styles.outer}>
      <View style={[styles.frame, { backgroundColor: textOf(footer?.backgroundColor) || BACKGROUND[100] }]}>
        <View style={[styles.card, { backgroundColor: textOf(card.backgroundColor) || BACKGROUND[200] }]}>
          <View>
            {sections.map((section, index) => (
              <ResultSection
                key={index}
                section={section}
                topTextColor={textOf(card.textColor) || NEUTRALS.BLACK}
                isLast={index === sections.length - 1}
              />
            ))}
          </View>
          <CardButton card={card} actions={actions} />
        </View>
        {doesObjectExist(footer) && (
          <View style={styles.footer}>
            <OptimizedImage
              source={{ uri: footer.image }}
              viewWidth="SMALL"
              resizeMode="contain"
              style={styles.footerPicture}
            />
            <Typography
              variant="tag-regular"
              color={textOf(footer.textColor) || NEUTRALS.BLACK}
              style={styles.footerLabel}
            >
              <RenderHtml>{footer.label}</RenderHtml>
            </Typography>
          </View>
        )}
      </View>
    </View>
  );
}

// Has to name whatever CardButton and useViewReport call on the actions.
PersonalizedCardTwo.actions = ['onGenericAction', 'onPersonalizedCardClick', 'onPersonalizedComponentView'];
