import { clamp } from 'es-toolkit';
import { StyleSheet, View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useLocalisationContext } from '@/lumo/src/localisation';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { formatPrice } from '@/utils/prices';

interface IUpsellProgressBarProps {
  /** In percent. */
  progress?: number;
  displayTotalAmount?: number;
  currentMileStoneValue?: number;
  shouldHideProgressOnCompletion?: boolean;
}

export function UpsellProgressBar({
  progress = 0,
  displayTotalAmount = 0,
  currentMileStoneValue = 0,
  shouldHideProgressOnCompletion = false,
}: IUpsellProgressBarProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { PRIMARY, TEXT } = useTheme().DLS.COLOR;
  const { CART_VALUE_TEXT, currency } = useLocalisationContext();
  if (shouldHideProgressOnCompletion && progress >= 100) return null;

  const percent = clamp(progress, 0, 100);
  return (
    <View style={styles.bar}>
      <View
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel={CART_VALUE_TEXT}
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={Math.round(percent)}
        style={styles.track}
      >
        <View style={[styles.fill, { width: `${percent}%` }]}>
          <View style={styles.marker} />
        </View>
      </View>
      <View style={styles.labels}>
        <Typography variant="tag-regular" color={TEXT.SECONDARY_TEXT}>
          {CART_VALUE_TEXT}
        </Typography>
        <Typography variant="tag-regular" color={TEXT.SECONDARY_TEXT}>
          {`${currency}${formatPrice(displayTotalAmount)}`}
          <Typography
            variant="tag-regular"
            color={PRIMARY[500]}
          >{`/${currency}${formatPrice(currentMileStoneValue)}`}</Typography>
        </Typography>
      </View>
    </View>
  );
}

function generateStyles({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) {
  const round = { overflow: 'hidden', borderRadius: BORDER_RADIUS[1] } as const;
  return StyleSheet.create({
    bar: { gap: SIZE[0.5] },
    track: {
      ...round,
      borderWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
      backgroundColor: COLOR.NEUTRALS.WHITE,
    },
    fill: { ...round, height: SIZE[1], backgroundColor: COLOR.PRIMARY[500] },
    marker: {
      ...round,
      position: 'absolute',
      top: SIZE[0.25],
      right: SIZE[0.25],
      width: SIZE[0.5],
      height: SIZE[0.5],
      backgroundColor: COLOR.NEUTRALS.WHITE,
    },
    labels: { flexDirection: 'row', justifyContent: 'space-between' },
  });
}
