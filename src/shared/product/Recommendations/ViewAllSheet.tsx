/*
 * Shows all recommendation groups in a bottom sheet, one carousel under another, each below its
 * title if it has one. The owner decides whether the sheet is open. The sheet itself holds the key
 * of the product being previewed: pressing a card sets it, which draws the preview within the
 * sheet, and closing the preview clears it.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';

import { imageUrl } from '@/config/origins';
import BaseBottomSheet from '@/lumo/src/components/common/BaseBottomSheet';
import ResponsiveContainer from '@/lumo/src/components/common/ResponsiveContainer';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { MiniProductSheet } from '@/shared/product/MiniProductPage';

import { CartRecommendationCarousel, type ICarouselProps } from './CartRecommendationCarousel';
import type { RecommendationGroups } from './groups';
import { generateStyles } from './Recommendations.styles';

/**
 * `carousel` comes without products, because each group supplies its own.
 */
interface IViewAllSheetProps {
  isOpen: boolean;
  onClose: () => void;
  crossIcon?: string;
  groups: RecommendationGroups;
  carousel: Omit<ICarouselProps, 'products'>;
}

/** Every group of recommendations. A card here opens the product's preview. */
export function ViewAllSheet({ isOpen, onClose, crossIcon, groups, carousel }: IViewAllSheetProps) {
  const styles = useThemedStyleSheet(generateStyles);
  // An empty key means that no preview is open.
  const [previewedKey, setPreviewedKey] = useState('');
  // The band's actions are spread first, so adding to the cart still reaches the owner while the
  // card press is replaced.
  const actions = {
    ...carousel.actions,
    // A product without a urlKey comes with an empty one, so pressing its card opens no preview.
    onProductCardClick: ({ urlKey }: { urlKey: string }) => setPreviewedKey(urlKey),
  };
  // An empty crossIcon falls back to the stock close image just as a missing one does, because
  // `||` is used. The back button and a press on the backdrop both only ask the owner to close;
  // the sheet stays until `isOpen` changes.
  return (
    <BaseBottomSheet
      visible={isOpen}
      showDash={false}
      // It would show beside the preview's own.
      crossIcon={previewedKey ? undefined : crossIcon || imageUrl('close')}
      onBackButtonPress={onClose}
      onBackdropPress={onClose}
    >
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.allGroups}>
        {groups.map(({ title, products }, place) => (
          <View key={`recommended-products-${place}`}>
            {!!title && (
              <ResponsiveContainer margin={0}>
                <Typography variant="heading-sm-bold" style={styles.groupTitle} testID="cartRecommendedHeader">
                  {title}
                </Typography>
              </ResponsiveContainer>
            )}
            <CartRecommendationCarousel {...carousel} actions={actions} products={products} />
          </View>
        ))}
      </ScrollView>
      {!!previewedKey && <MiniProductSheet data={{ urlKey: previewedKey }} onClose={() => setPreviewedKey('')} />}
    </BaseBottomSheet>
  );
}
