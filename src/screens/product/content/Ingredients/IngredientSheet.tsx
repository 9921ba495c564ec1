/*
 * Shows one ingredient at length in a bottom sheet, with its long description rendered as HTML. It
 * keeps no state: the caller decides through visible when it is open, and the back button and a
 * press on the backdrop both just call onClose.
 */
import { ScrollView } from 'react-native';

import BaseBottomSheet from '@/lumo/src/components/common/BaseBottomSheet';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';

import { getBottomSheetStyles } from './Ingredients.styles';
import type { IIngredient } from './shape';

/**
 * The ingredient's fields may all be missing, because Ingredients mounts the sheet before a card
 * has been pressed.
 */
interface IIngredientSheetProps extends IIngredient {
  visible: boolean;
  onClose: () => void;
}

export function IngredientSheet({ iconUrl, title, largeDescription, visible, onClose }: IIngredientSheetProps) {
  const styles = useThemedStyleSheet(getBottomSheetStyles);
  const { NEUTRALS, TEXT } = useTheme().DLS.COLOR;
  // The height, 1 / 1.5, comes to two thirds; a longer text scrolls inside it.
  return (
    <BaseBottomSheet visible={visible} heightPercentage={1 / 1.5} onBackButtonPress={onClose} onBackdropPress={onClose}>
      <ScrollView contentContainerStyle={styles.content}>
        <OptimizedImage source={{ uri: iconUrl }} viewWidth="FULL" resizeMode="contain" style={styles.picture} />
        <Typography variant="heading-md-regular" color={NEUTRALS.BLACK} style={styles.text}>
          {title}
        </Typography>
        <Typography variant="subheading-regular" color={TEXT.SECONDARY_TEXT} style={styles.text}>
          <RenderHtml>{largeDescription}</RenderHtml>
        </Typography>
      </ScrollView>
    </BaseBottomSheet>
  );
}
