import { StyleSheet, View } from 'react-native';

import { navigate } from '@/core/navigation/navigationRef';
import { SCREENS } from '@/core/navigation/screenNames';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

export interface IBenefitForYouCardProps {
  id?: string;
  title?: string;
  subtitle?: string;
  image?: string;
  /** The button reports the card's id instead of opening the second opinion. */
  help?: boolean;
  buttonText?: string;
  actions?: { onButtonClick?: (id: string) => void };
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    card: {
      width: '95%',
      alignSelf: 'center',
      gap: SIZE[2],
      padding: SIZE[2],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.PRIMARY[500],
    },
    row: { flexDirection: 'row', alignItems: 'flex-start' },
    texts: { width: '66%', gap: SIZE[1], paddingRight: SIZE[1] },
    image: { width: '35%', aspectRatio: 1 },
    button: {
      alignItems: 'center',
      padding: SIZE[1.5],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.SUCCESS[500],
    },
  });

/** Tells of a free consultation that the customer has unlocked. */
export function PayOnlineCard({
  id = '',
  title = 'Free Consultation Unlocked!',
  subtitle,
  image,
  help = false,
  buttonText = 'Book Appointment',
  actions,
}: IBenefitForYouCardProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { WHITE } = useTheme().DLS.COLOR.NEUTRALS;

  function onPress(): void {
    if (help) actions?.onButtonClick?.(id);
    else navigate(SCREENS.ROOT, { screen: SCREENS.SECOND_OPINION });
  }

  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Typography variant="heading-md-bold" color={WHITE}>
            {title}
          </Typography>
          {!!subtitle && (
            <Typography variant="tag-regular" color={WHITE}>
              {subtitle}
            </Typography>
          )}
        </View>
        {!!image && (
          <OptimizedImage source={{ uri: image }} viewWidth="HALF" resizeMode="contain" style={styles.image} />
        )}
      </View>
      {!!buttonText && (
        <CustomPressable style={styles.button} onPress={onPress}>
          <Typography variant="cta-label-lg" color={WHITE}>
            {buttonText}
          </Typography>
        </CustomPressable>
      )}
    </View>
  );
}
