/*
 * Shows a task card with a text, a picture and one button, and runs the step's actions when that
 * button is pressed. The container owns the actions and the busy state; the card below it draws
 * what it is given and reports the press. While the actions run, a spinner takes the place of the
 * button's label and icon, and afterwards the flow moves on if the data says so.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import Button from '@/lumo/src/components/common/Button';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

import { type StepProps, stepView } from '../step';
import { useStepActions } from '../useStepActions';
import { CardStage } from './CardStage';
import { getCardStyles } from './ScalableCard';
import { habitTaskCard, type IHabitTaskCard } from './shapes';

function Container({ data, onComplete }: StepProps<typeof habitTaskCard>) {
  const { runStepActions } = useStepActions();
  const [isActionInProgress, setIsActionInProgress] = useState(false);

  // The outcome of the actions is not looked at, so a step whose actions report failure still
  // moves on. The busy state is cleared first, because with nextStep off the card stays on screen
  // and needs its label back.
  async function collectReward() {
    setIsActionInProgress(true);
    await runStepActions(data.actions);
    setIsActionInProgress(false);
    if (data.nextStep) onComplete?.();
  }

  return (
    <CardStage>
      <HabitTaskCard {...data} isActionInProgress={isActionInProgress} onRewardCollected={() => void collectReward()} />
    </CardStage>
  );
}

/** A first task, done with one press. */
export const HabitTaskCardContainer = stepView(habitTaskCard, Container);

/**
 * The card takes the step's data spread out as props, so a field added to the shape is accepted
 * here without a change to this interface.
 */
interface IHabitTaskCardProps extends IHabitTaskCard {
  isActionInProgress: boolean;
  onRewardCollected: () => void;
}

function HabitTaskCard({
  title,
  description,
  maxLines,
  image,
  button = {},
  config,
  taskListDataNativeIds: nativeIds,
  isActionInProgress,
  onRewardCollected,
}: IHabitTaskCardProps) {
  const { NEUTRALS } = useTheme().DLS.COLOR;
  // Borrows the look of ScalableCard without the component, which takes nothing but children,
  // while this card has to set a test ID, a native ID and a container style of its own. That style
  // comes last in the list and so wins over the shared one.
  const { card } = useThemedStyleSheet(getCardStyles);
  const styles = useThemedStyleSheet(getStyles);
  // Together with the empty default for button, these make a task without any button data show a
  // white "Continue" that can be pressed, so the step can still be left. Defaults stand in for
  // undefined and not for null.
  const { text = 'Continue', color = NEUTRALS.WHITE, icon, backgroundColor, isDisabled } = button;

  return (
    <View
      testID="habitTaskCard"
      accessibilityLabel="habitTaskCard"
      nativeID={nativeIds?.card}
      style={[card, config?.container]}
    >
      <View style={styles.upperRow}>
        <View style={styles.texts}>
          {title && <Typography variant="subheading-bold">{title.text}</Typography>}
          <Typography variant="body-base-regular" numberOfLines={maxLines} ellipsizeMode="tail">
            <RenderHtml>{description?.text}</RenderHtml>
          </Typography>
        </View>
        <OptimizedImage source={{ uri: image }} viewWidth="FULL" style={styles.picture} />
      </View>
      <View nativeID={nativeIds?.cta}>
        <Button
          testID="habitTaskCardCta"
          accessibilityLabel={text}
          aria-busy={isActionInProgress}
          size="md"
          fullWidth
          disabled={isDisabled}
          style={[styles.button, !!backgroundColor && { backgroundColor }]}
          iconPosition="start"
          icon={
            isActionInProgress ? (
              <ActivityIndicator size="small" color={color} />
            ) : (
              !!icon && <OptimizedImage source={{ uri: icon }} viewWidth="SMALL" style={styles.icon} />
            )
          }
          onPress={onRewardCollected}
        >
          {!isActionInProgress && (
            <Typography testID="habitCardButtonText" variant="cta-label-sm" color={color}>
              {text}
            </Typography>
          )}
        </Button>
      </View>
    </View>
  );
}

/**
 * The picture is a fixed square and the texts take the width that is left, so a long description
 * wraps or is cut at maxLines instead of pushing the picture out.
 */
const getStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    upperRow: { flexDirection: 'row', gap: SIZE[2] },
    texts: { flex: 1, gap: SIZE[0.5] },
    picture: { width: SIZE[8], height: SIZE[8] },
    button: { minHeight: SIZE[5.5] },
    icon: { width: SIZE[2.5], height: SIZE[2.5] },
  });
