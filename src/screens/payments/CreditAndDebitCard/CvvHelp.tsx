/*
 * Explains the CVV: a small info button, and the box of help that it opens and closes. Neither
 * part holds state; the card form keeps the open flag, flips it on each press and draws the box
 * below the fields. The content comes from the screen's params, checked by the shape declared
 * here.
 */
import { StyleSheet, View } from 'react-native';

import { address, filledText, needed, record, type Shaped, text } from '@/core/shape';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import InfoIcon from '@/lumo/src/components/common/InfoIcon';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

/**
 * Only the description is needed; title and picture may be missing, and the box then leaves them
 * out.
 */
export const cvvBanner = record({ title: text, description: needed(filledText), image: address });
export type ICvvBanner = Shaped<typeof cvvBanner>;

/**
 * The icon is small, so `hitSlop` widens the area that takes a press by 10 points on each side.
 * `aria-expanded` tells screen readers whether the help is showing.
 */
export function CvvHelpButton({ isOpen, onPress }: { isOpen: boolean; onPress: () => void }) {
  return (
    <CustomPressable accessibilityLabel="What is the CVV?" aria-expanded={isOpen} hitSlop={10} onPress={onPress}>
      <InfoIcon fillColor={useTheme().DLS.COLOR.TEXT.SECONDARY_TEXT} />
    </CustomPressable>
  );
}

/** Tells where on the card its code stands. */
export function CvvHelp({ title, description, image }: Partial<ICvvBanner>) {
  // The props are partial because the form spreads banner data that may be undefined.
  const styles = useThemedStyleSheet(generateStyles);
  const { TEXT } = useTheme().DLS.COLOR;
  return (
    <View style={styles.box}>
      {!!image && (
        <OptimizedImage source={{ uri: image }} viewWidth="SMALL" resizeMode="contain" style={styles.image} />
      )}
      <View style={styles.texts}>
        {!!title && <Typography variant="body-base-bold">{title}</Typography>}
        <Typography variant="tag-regular" color={TEXT.SECONDARY_TEXT}>
          {description}
        </Typography>
      </View>
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    box: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1.5],
      padding: SIZE[1.5],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.BACKGROUND[100],
    },
    image: { width: SIZE[7], height: SIZE[5] },
    texts: { flex: 1 },
  });
