import { StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

export interface IAppointmentScheduledLUMOProps {
  title?: string;
  editIcon?: string;
  /** Key and value of the two columns. */
  labelTypeLeft?: string;
  labelLeft?: string;
  labelTypeRight?: string;
  labelRight?: string;
  subtitle?: string;
  /** The line under the card, and its pressable end. */
  buttonLabel?: string;
  buttonCta?: string;
  actions?: { onEdit?: () => void; onButtonClick?: () => void };
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    whole: { alignItems: 'center', gap: SIZE[1.5] },
    card: {
      width: SIZE[43],
      maxWidth: '100%',
      gap: SIZE[1.5],
      padding: SIZE[2],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.PRIMARY[500],
    },
    row: { flexDirection: 'row', justifyContent: 'space-between', gap: SIZE[1] },
    title: { flex: 1 },
    edit: { width: SIZE[3], height: SIZE[3] },
    column: { flexShrink: 1, gap: SIZE[0.5] },
    rightColumn: { marginRight: SIZE[2.5] },
    below: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: SIZE[0.5] },
  });

export function AppointmentScheduledCard({ editIcon, actions, ...texts }: IAppointmentScheduledLUMOProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { NEUTRALS, TEXT } = useTheme().DLS.COLOR;
  const yellow = { variant: 'tag-regular', color: TEXT.YELLOW_TEXT };
  return (
    <View style={styles.whole}>
      <View testID="AppointmentScheduledCard" style={styles.card}>
        <View style={styles.row}>
          <Typography
            testID="appointmentScheduledCardTitle"
            variant="subheading-bold"
            color={NEUTRALS.WHITE}
            style={styles.title}
          >
            {texts.title}
          </Typography>
          {!!editIcon && (
            <CustomPressable
              testID="editAppointmentScheduledCard"
              accessibilityLabel="Edit the appointment"
              hitSlop={10}
              onPress={() => actions?.onEdit?.()}
            >
              <OptimizedImage source={{ uri: editIcon }} viewWidth="SMALL" style={styles.edit} />
            </CustomPressable>
          )}
        </View>
        <View style={styles.row}>
          <View style={styles.column}>
            <Typography testID="appointmentScheduledCardKey1" {...yellow}>
              {texts.labelTypeLeft}
            </Typography>
            <Typography testID="appointmentScheduledCardValue1" {...yellow}>
              {texts.labelLeft}
            </Typography>
          </View>
          <View style={[styles.column, styles.rightColumn]}>
            <Typography testID="appointmentScheduledCardKey2" {...yellow}>
              {texts.labelTypeRight}
            </Typography>
            <Typography testID="appointmentScheduledCardValue2" variant="body-base-regular" color={NEUTRALS.WHITE}>
              {texts.labelRight}
            </Typography>
          </View>
        </View>
        <Typography variant="tag-regular" color={NEUTRALS.WHITE}>
          {texts.subtitle}
        </Typography>
      </View>
      {!!texts.buttonLabel && !!texts.buttonCta && (
        <View style={styles.below}>
          <Typography variant="body-base-light" color={NEUTRALS.BLACK}>
            {texts.buttonLabel}
          </Typography>
          <CustomPressable testID="bookAnotherSlotCta" hitSlop={12} onPress={() => actions?.onButtonClick?.()}>
            <Typography variant="body-base-light" color={TEXT.BRAND_TEXT}>
              {texts.buttonCta}
            </Typography>
          </CustomPressable>
        </View>
      )}
    </View>
  );
}
