/*
 * Draws a card with a title, a list of steps with icons, and a button. Its colours may come from
 * the page; where they are missing, they depend on whether the card stands on the brand's colour
 * or on one of its own. The state also feeds the view report, and the button handles presses.
 */
import { StyleSheet, View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { recordsOf, textOf } from '@/lumo/src/utils/serverData';

import { type IOuterMargins, outerMargins } from '../outerMargins';
import { CardButton } from './CardButton';
import type { IPersonalizedCard, IPersonalizedCardProps } from './personalizedCard';
import { useViewReport } from './useViewReport';

export interface ICareSteps extends IPersonalizedCard {
  title?: string;
  titleColor?: string;
  steps?: readonly ({ icon?: string; label?: string } | null)[];
  textColor?: string;
  /** Of the card, and of the label on its button. */
  backgroundColor?: string;
  ctaBackgroundColor?: string;
}

/** The next steps of a customer's care, on a card in colours of its own. */
export function PersonalizedCardOne({ state, actions, ifApplyMarginHorizontal }: IPersonalizedCardProps<ICareSteps>) {
  // A null state becomes an empty card, which still shows its button.
  const card = state ?? {};
  // Reports the first state only: a card redrawn with another from or diagnosis isn't reported
  // again. Without a from there is no report.
  useViewReport(card, actions);
  const { title, titleColor, textColor, marginBottom } = card;
  const steps = recordsOf(card.steps);
  // An empty result means that the page chose no background, and the fallbacks below hang on that.
  // Without one the card is PRIMARY[500], its texts and button are white, and the button's label
  // is TEXT.PRIMARY_TEXT. With "#F2F2E8" the label takes that colour, and texts without a colour
  // are left to Typography.
  const backgroundColor = textOf(card.backgroundColor);
  const styles = useThemedStyleSheet(generateStyles, { marginBottom, ifApplyMarginHorizontal });
  const { NEUTRALS, PRIMARY, TEXT } = useTheme().DLS.COLOR;
  // The brand's own colour is dark: what stands on it has to be light.
  const onBrand = backgroundColor ? '' : NEUTRALS.WHITE;
  return (
    <View style={[styles.card, { backgroundColor: backgroundColor || PRIMARY[500] }]}>
      <Typography variant="subheading-bold" color={textOf(titleColor) || onBrand}>
        {textOf(title)}
      </Typography>
      {steps.map(({ icon, label }, index) => (
        <View key={index} style={styles.step}>
          <OptimizedImage source={{ uri: icon }} viewWidth="SMALL" resizeMode="contain" style={styles.icon} />
          <Typography variant="body-base-regular" color={textOf(textColor) || onBrand} style={styles.label}>
            {textOf(label)}
          </Typography>
        </View>
      ))}
      <CardButton
        card={card}
        actions={actions}
        color={backgroundColor || TEXT.PRIMARY_TEXT}
        bgColor={textOf(card.ctaBackgroundColor) || onBrand}
      />
    </View>
  );
}

// CardButton calls the first two, useViewReport the third.
PersonalizedCardOne.actions = ['onGenericAction', 'onPersonalizedCardClick', 'onPersonalizedComponentView'];

/**
 * The label's flex lets a long step wrap beside its icon instead of running out of the card.
 */
function generateStyles(theme: ITheme, margins: IOuterMargins) {
  const { BORDER_RADIUS, SIZE } = theme.DLS;
  return StyleSheet.create({
    card: {
      marginTop: SIZE[2],
      padding: SIZE[2],
      gap: SIZE[3],
      borderRadius: BORDER_RADIUS[2],
      ...outerMargins(theme, margins),
    },
    step: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1] },
    icon: { width: SIZE[3], height: SIZE[3] },
    label: { flex: 1 },
  });
}
