import isEmpty from 'es-toolkit/compat/isEmpty';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import SkeletonBone from '@/lumo/src/components/common/SkeletonBone';
import { TickIcon } from '@/lumo/src/components/common/TickIcon';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import type { ITalkToDoctorCallout } from '@/stores/cart';

interface ICartTalkToDoctorNudgeProps {
  state: {
    talkToDoctorCallout?: ITalkToDoctorCallout;
    isLoading?: boolean;
    isNudgeSelected?: boolean;
    /** The choice is being stored. */
    isSelectingNudge?: boolean;
  };
  actions?: { setNudgeSelection?: () => unknown; removeNudgeSelection?: () => unknown };
}

/** Offers a doctor's call to a customer whose cart needs none. */
export function CartTalkToDoctorNudge({ state, actions }: ICartTalkToDoctorNudgeProps) {
  const { talkToDoctorCallout: { selected, unselected } = {}, isNudgeSelected = false } = state;
  const styles = useThemedStyleSheet(generateStyles);
  const { PRIMARY, TEXT } = useTheme().DLS.COLOR;
  if (state.isLoading) {
    return (
      <View style={styles.card}>
        <SkeletonBone style={styles.bone} />
      </View>
    );
  }
  if (isEmpty(unselected)) return null;

  const { title, subtitle, selectionBoxText } = (isNudgeSelected ? selected : unselected) ?? {};
  return (
    <View style={styles.card}>
      <View style={styles.texts}>
        <Typography variant="body-base-bold">{title}</Typography>
        <Typography variant="body-base-regular" color={TEXT.SECONDARY_TEXT}>
          {subtitle}
        </Typography>
      </View>
      {unselected?.showSelection && (
        <View style={styles.choice}>
          {state.isSelectingNudge ? (
            <ActivityIndicator color={PRIMARY[500]} />
          ) : (
            <CustomPressable
              accessibilityRole="checkbox"
              accessibilityLabel={selectionBoxText}
              aria-checked={isNudgeSelected}
              hitSlop={12}
              style={styles.box}
              onPress={() => (isNudgeSelected ? actions?.removeNudgeSelection?.() : actions?.setNudgeSelection?.())}
            >
              {isNudgeSelected && <TickIcon stroke={PRIMARY[500]} />}
            </CustomPressable>
          )}
          <Typography variant="cta-label-sm" color={PRIMARY[500]} style={styles.label}>
            {selectionBoxText}
          </Typography>
        </View>
      )}
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1.5],
      marginHorizontal: SIZE[2],
      marginVertical: SIZE[1],
      padding: SIZE[1.5],
      borderWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.BACKGROUND[200],
    },
    bone: { flex: 1, height: SIZE[8], borderRadius: BORDER_RADIUS[1] },
    texts: { flex: 1, gap: SIZE[0.25] },
    choice: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1], maxWidth: '35%' },
    box: {
      alignItems: 'center',
      justifyContent: 'center',
      width: SIZE[2.5],
      height: SIZE[2.5],
      borderWidth: STROKE[2],
      borderColor: COLOR.PRIMARY[500],
      borderRadius: BORDER_RADIUS[0.5],
    },
    label: { flexShrink: 1 },
  });
