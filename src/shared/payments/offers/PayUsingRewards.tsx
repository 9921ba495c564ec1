/*
 * Draws the rewards as a card of radio rows under a heading, the recommended one first and the
 * others after it. It keeps no state of its own: the checked row follows from `selectedReward`,
 * and a press hands the row's reward to `onSelectReward`, whose owner decides what the press
 * means. While `isBusy` is set, the rows take no presses.
 */
import { compact } from 'es-toolkit';
import { StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import PlainRadioButton from '@/lumo/src/components/common/PlainRadioButton';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import type { IReward, IRewardsData } from '@/stores/payments';

export interface IPayUsingRewardsProps extends IRewardsData {
  selectedReward: IReward | null;
  /** The order is being made with this choice. */
  isBusy?: boolean;
  /**
   * Called for a press on the checked row too, so that the owner can undo the choice.
   */
  onSelectReward: (reward: IReward) => void;
}

export function PayUsingRewards({
  heading = 'Pay using rewards',
  recommendedMethod,
  otherMethods = [],
  selectedReward,
  isBusy,
  onSelectReward,
}: IPayUsingRewardsProps) {
  const styles = useThemedStyleSheet(generateStyles);
  // `compact` drops a missing recommendation before the positions are counted. With no
  // recommendation and two other methods the rows are 0 and 1, and just row 1 gets the separating
  // border on top.
  return (
    <View style={styles.block}>
      <Typography variant="body-base-bold" role="heading" style={styles.heading}>
        {heading}
      </Typography>
      <View role="radiogroup" style={styles.card}>
        {compact([recommendedMethod, ...otherMethods]).map((reward, position) => {
          // Compared by id and not by object, so the choice stays checked when a fresh answer
          // brings new objects for the same rewards.
          const isPicked = reward.rewardId === selectedReward?.rewardId;
          return (
            <CustomPressable
              key={reward.rewardId ?? position}
              testID={`reward-${reward.rewardId}`}
              accessibilityRole="radio"
              aria-checked={isPicked}
              aria-busy={isBusy}
              disabled={isBusy}
              style={[styles.option, position > 0 && styles.laterOption]}
              onPress={() => onSelectReward(reward)}
            >
              <OptimizedImage
                source={{ uri: reward.icon }}
                viewWidth="SMALL"
                resizeMode="contain"
                style={styles.icon}
              />
              <View style={styles.texts}>
                <Typography variant="body-base-bold">{reward.title}</Typography>
                {reward.subtitle && (
                  <Typography variant="tag-regular" style={styles.subtitle}>
                    {reward.subtitle}
                  </Typography>
                )}
              </View>
              <PlainRadioButton isChecked={isPicked} />
            </CustomPressable>
          );
        })}
      </View>
    </View>
  );
}

/**
 * `texts` takes the free width, which keeps the radio buttons lined up at the card's far edge.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    block: { gap: SIZE[1], paddingHorizontal: SIZE[2] },
    heading: { color: COLOR.TEXT.BRAND_TEXT },
    card: {
      borderWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.BACKGROUND[200],
    },
    option: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1.5], padding: SIZE[1.5] },
    laterOption: { borderTopWidth: STROKE[2], borderColor: COLOR.DIVIDERS.LIGHT },
    icon: { width: SIZE[4], height: SIZE[4] },
    texts: { flex: 1 },
    subtitle: { color: COLOR.SUCCESS[500] },
  });
