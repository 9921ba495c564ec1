import { ScrollView, StyleSheet } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import type { ITheme } from '../../../theme';
import BaseBottomSheet from '../BaseBottomSheet';
import CustomPressable from '../CustomPressable';
import OptimizedImage from '../OptimizedImage';
import Typography from '../Typography';

export interface IKnowMoreBottomSheetProps {
  isVisible?: boolean;
  image?: string;
  title?: string;
  description?: string;
  ctaButtonText?: string;
  /** The sheet never hides by itself. */
  actions?: { onBack?: () => void };
}

/** Explains one thing. */
export function KnowMoreBottomSheet({
  isVisible = false,
  ctaButtonText = 'Back',
  actions,
  ...sheet
}: IKnowMoreBottomSheetProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const onBack = () => actions?.onBack?.();
  return (
    <BaseBottomSheet visible={isVisible} onBackButtonPress={onBack} onBackdropPress={onBack}>
      <ScrollView style={styles.scroller} contentContainerStyle={styles.content}>
        <OptimizedImage source={{ uri: sheet.image }} viewWidth="HALF" resizeMode="contain" style={styles.image} />
        <Typography variant="subheading-bold" style={styles.title}>
          {sheet.title}
        </Typography>
        <Typography variant="body-base-regular" style={styles.description}>
          {sheet.description}
        </Typography>
        <CustomPressable
          testID={ctaButtonText}
          accessibilityLabel={ctaButtonText}
          style={styles.button}
          onPress={onBack}
        >
          <Typography variant="cta-label-sm" style={styles.label}>
            {ctaButtonText}
          </Typography>
        </CustomPressable>
      </ScrollView>
    </BaseBottomSheet>
  );
}

KnowMoreBottomSheet.actions = ['onBack'];

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    scroller: { width: '100%', backgroundColor: COLOR.BACKGROUND[200] },
    content: { gap: SIZE[2], padding: SIZE[2] },
    image: { alignSelf: 'center', width: SIZE[15], height: SIZE[15] },
    title: { textAlign: 'center' },
    description: { color: COLOR.TEXT.SECONDARY_TEXT },
    button: {
      justifyContent: 'center',
      minHeight: SIZE[6],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.PRIMARY[500],
    },
    label: { textAlign: 'center', color: COLOR.NEUTRALS.WHITE },
  });
