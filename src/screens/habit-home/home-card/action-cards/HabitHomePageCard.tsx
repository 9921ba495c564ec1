/*
 * Draws one card of the row: text and image on top, a button below that runs the card's action. A
 * press is turned into a click by `clickOnRowCard` and run by `useHabitAction`, which calls back
 * on success and supplies the dialog for a refusal. Success switches the button to its done state.
 */
import { StyleSheet, View } from 'react-native';

import { useUntilNextAnswer } from '@/core/answers';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

import { CardButton } from '../CardButton';
import { clickOnRowCard } from './habitActionClick';
import type { HabitCardItem } from './shape';
import { type IActionCardSetting, useHabitAction } from './useHabitAction';

export interface IHabitHomePageCardProps extends IActionCardSetting {
  cardData: HabitCardItem;
  taskListDataNativeIds?: { card?: string; cta?: string };
}

export function HabitHomePageCard({ cardData: card, taskListDataNativeIds: ids, ...setting }: IHabitHomePageCardProps) {
  const styles = useThemedStyleSheet(generateStyles, { cardBgColor: card.cardBgColor });
  const { NEUTRALS, PRIMARY, TEXT } = useTheme().DLS.COLOR;
  const [isDone, setIsDone] = useUntilNextAnswer(false);
  // The callback comes only after an "ENDPOINT" action answered with a true `status`; other
  // actions leave `isDone` as it is.
  const { run, errorDialog } = useHabitAction(setting, () => setIsDone(true));
  // Both must match. A 'step-tracker' card with this action keeps its label, shows its icon and is
  // never disabled here; with the action 'ENDPOINT' it is an ordinary card, which after success
  // shows `successText` and can't be pressed again.
  const isStepsSignIn = card.code === 'step-tracker' && card.action === 'GFIT_SIGNIN';
  return (
    <View nativeID={ids?.card} style={styles.card}>
      <View style={styles.top}>
        <Typography variant="subheading-regular" color={card.textColor ?? TEXT.BRAND_TEXT} style={styles.text}>
          {card.text}
        </Typography>
        <OptimizedImage source={{ uri: card.image }} viewWidth="SMALL" resizeMode="contain" style={styles.image} />
      </View>
      <CardButton
        {...(isStepsSignIn
          ? { label: card.label, icon: card.btnIcon }
          : { label: isDone ? card.successText : card.label, isDisabled: isDone })}
        color={card.btnLabelColor ?? NEUTRALS.WHITE}
        backgroundColor={card.btnBgColor ?? PRIMARY[500]}
        nativeId={ids?.cta}
        onPress={() => run(clickOnRowCard(card, setting.mainCategory, setting.actions.reloadData))}
      />
      {errorDialog}
    </View>
  );
}

HabitHomePageCard.actions = ['onHabitActionClicked'];

/**
 * `card` and `top` both grow, so in a card stretched to the height of a taller neighbour the free
 * space goes above the button, which stays at the bottom.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme, { cardBgColor }: { cardBgColor?: string }) =>
  StyleSheet.create({
    card: {
      flexGrow: 1,
      padding: SIZE[2],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: cardBgColor ?? COLOR.BACKGROUND[100],
    },
    top: { flexGrow: 1, flexDirection: 'row', justifyContent: 'space-between', marginBottom: SIZE[1.5] },
    text: { width: SIZE[22] },
    image: { width: SIZE[6], height: SIZE[6] },
  });
