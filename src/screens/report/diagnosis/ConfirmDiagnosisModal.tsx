/*
 * Draws one step of a diagnosis as a scrolling bottom sheet: texts, a picture, products and a
 * button. It holds no state of its own. The parent decides through `isOpen` and `step` what is
 * shown, and hears of presses through the two callbacks, so moving to the next step means passing
 * another `step`. Subheading and paragraphs go through `RenderHtml`, while heading, product texts
 * and button label are drawn as plain text.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import BaseBottomSheet from '@/lumo/src/components/common/BaseBottomSheet';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import Button from '@/lumo/src/components/core/Button';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

import type { DiagnosisProduct, DiagnosisSheetStep } from './shape';

/**
 * Prices are shown as the texts they arrive as, with nothing calculated here; without `pricing`
 * both price texts stay empty. The `!!` before the discount turns an empty text into false, since
 * React Native wants strings inside a Text and an empty one would otherwise land directly in the
 * View. Concerns have no id, so their position serves as key.
 */
function ProductRow({ product: { image, name, pricing, concerns } }: { product: DiagnosisProduct }) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.product}>
      <OptimizedImage source={{ uri: image }} viewWidth="THIRD" style={styles.productPicture} />
      <View style={styles.productTexts}>
        <Typography variant="body-base-bold" testID="productName">
          {name}
        </Typography>
        <View style={styles.prices}>
          <Typography variant="body-base-bold" testID="productDiscountedPrice">
            {pricing?.discountedPrice}
          </Typography>
          <Typography variant="tag-regular" style={[styles.secondary, styles.struck]} testID="productActualPrice">
            {pricing?.actualPrice}
          </Typography>
          {!!pricing?.discountText && (
            <Typography variant="x-small" style={styles.discount} testID="productDiscountText">
              {pricing.discountText}
            </Typography>
          )}
        </View>
        {concerns.map(({ text }, position) => (
          <Typography key={position} variant="tag-regular" style={styles.secondary} testID="productDescriptionText">
            {text}
          </Typography>
        ))}
      </View>
    </View>
  );
}

interface Props {
  isOpen: boolean;
  /**
   * May change while the sheet stays open; the contents are then redrawn for the new step.
   */
  step: DiagnosisSheetStep;
  /**
   * Pressing the button doesn't close the sheet by itself; the owner has to change `isOpen` or
   * `step`.
   */
  onCtaPress: () => void;
  /**
   * Runs for the back button as well as for a press on the backdrop, so both ways out have the
   * same effect.
   */
  onModalClose: () => void;
}

/** One step on the way from a diagnosis to its treatment. */
export function ConfirmDiagnosisModal({ isOpen, step, onCtaPress, onModalClose }: Props) {
  const styles = useThemedStyleSheet(generateStyles);
  // A step may come without paragraphs or products. The empty lists let both maps below draw
  // nothing instead of failing on undefined.
  const { heading, subHeading, image, description = [], products = [], crossIcon, cta } = step;
  return (
    <BaseBottomSheet
      visible={isOpen}
      crossIcon={crossIcon}
      onBackButtonPress={onModalClose}
      onBackdropPress={onModalClose}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <Typography variant="heading-sm-bold" testID="diagnosisBottomsheetTitle">
          {heading}
        </Typography>
        {!!subHeading && (
          <Typography variant="body-base-regular" style={styles.secondary} testID="diagnosisBottomsheetSubtitle">
            <RenderHtml>{subHeading}</RenderHtml>
          </Typography>
        )}
        <OptimizedImage
          source={{ uri: image }}
          viewWidth="FULL"
          resizeMode="contain"
          style={styles.picture}
          testID="diagnosisBottomsheetImages"
        />
        {description.map((paragraph, position) => (
          <Typography key={position} variant="body-base-regular" testID="diagnosisBottomsheetText">
            <RenderHtml>{paragraph}</RenderHtml>
          </Typography>
        ))}
        {products.map((product, position) => (
          <ProductRow key={product.urlKey ?? position} product={product} />
        ))}
        {!!cta?.label && <Button label={cta.label} fullWidth testID="diagnosisBottomsheetCta" onPress={onCtaPress} />}
      </ScrollView>
    </BaseBottomSheet>
  );
}

/**
 * The step's picture has a fixed height, and `contain` fits the whole image into it. In a product
 * row the texts take the width that the fixed picture leaves, so long names wrap instead of
 * pushing past the edge.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    content: { gap: SIZE[1.5], padding: SIZE[2] },
    secondary: { color: COLOR.TEXT.SECONDARY_TEXT },
    struck: { textDecorationLine: 'line-through' },
    picture: { width: '100%', height: SIZE[20] },
    product: { flexDirection: 'row', gap: SIZE[1.5] },
    productPicture: { width: SIZE[10], height: SIZE[10], borderRadius: BORDER_RADIUS[1] },
    productTexts: { flex: 1 },
    prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SIZE[1] },
    discount: {
      paddingHorizontal: SIZE[0.5],
      borderRadius: BORDER_RADIUS[0.5],
      color: COLOR.SUCCESS[500],
      backgroundColor: COLOR.SUCCESS[100],
    },
  });
