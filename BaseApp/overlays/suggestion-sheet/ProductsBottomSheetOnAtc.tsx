/*
 * Renders the sheet that follows adding a product or asking to be notified about one: a heading
 * with the product's picture, titled rows of suggestions, and a button to the cart. It holds no
 * state of its own. What is visible comes in through state, and each press goes out through
 * actions, which the carousels also pass down to their cards. The product preview is rendered
 * inside this sheet, so it depends on the sheet being rendered too.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { imageUrl } from '@/config/origins';
import BaseBottomSheet from '@/lumo/src/components/common/BaseBottomSheet';
import Button from '@/lumo/src/components/common/Button';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import ResponsiveContainer from '@/lumo/src/components/common/ResponsiveContainer';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useLocalisationContext } from '@/lumo/src/localisation';
import type { ITheme } from '@/lumo/src/theme';
import { type IPreviewed, MiniProductSheet } from '@/shared/product/MiniProductPage';
import type { AtcSheetProducts } from '@/stores/suggestions';

import { CircleCheckIcon } from './CircleCheckIcon';
import type { ISuggestionActions } from './ProductCard';
import { ProductCardCarousel } from './ProductCardCarousel';

interface IProductsBottomSheetProps {
  /**
   * Joins the suggestions themselves with what the container knows: which of the two sheets is
   * open, and for which product.
   */
  state: AtcSheetProducts & {
    showModal: boolean;
    productImage?: string;
    isProductOutOfStock: boolean;
    miniProductBSData: IPreviewed;
    showMiniProductBS: boolean;
  };
  /**
   * Extends the cards' actions, so the whole object can be handed to the carousels as it is.
   */
  actions: ISuggestionActions & {
    closeBottomSheet: () => void;
    onGoToCartClick: () => void;
    handleMiniProductBSClose: () => void;
  };
}

/** Of the window's height. */
const HEIGHT = 0.8;

/** Confirms what the customer has just done with a product, and suggests others. */
export function ProductsBottomSheetOnAtc({ state, actions }: IProductsBottomSheetProps) {
  // These defaults apply only to undefined. An empty crossIcon is passed on unchanged, whereas an
  // empty productImage falls back to the logo, because that choice is made with || further down.
  const { sections = [], crossIcon = imageUrl('close'), productImage } = state;
  const styles = useThemedStyleSheet(generateStyles);
  const { ADDED_TO_CART, NOTIFY_ME_BS, GO_TO_CART } = useLocalisationContext();
  // Without sections nothing is rendered, whatever showModal says, and that includes the preview.
  // The check has to stay below the hooks, which must run in the same order on every render.
  if (sections.length === 0) return null;

  return (
    <BaseBottomSheet
      visible={state.showModal}
      heightPercentage={HEIGHT}
      showDash={false}
      crossIcon={crossIcon}
      onBackButtonPress={actions.closeBottomSheet}
      onBackdropPress={actions.closeBottomSheet}
    >
      <View style={styles.panel} testID="suggestionSheet">
        <View style={styles.header}>
          <OptimizedImage
            source={{ uri: productImage || imageUrl('logo') }}
            viewWidth="SMALL"
            resizeMode="contain"
            style={styles.picture}
          />
          <CircleCheckIcon />
          <Typography variant="heading-sm-bold" accessibilityRole="header" style={styles.heading}>
            {state.isProductOutOfStock ? NOTIFY_ME_BS : ADDED_TO_CART}
          </Typography>
        </View>
        <ScrollView contentContainerStyle={styles.sections}>
          {sections.map(({ title, products }, place) => (
            <View key={place} style={styles.section}>
              {!!title && (
                <ResponsiveContainer margin={0}>
                  <Typography variant="body-base-bold" style={styles.title}>
                    {title}
                  </Typography>
                </ResponsiveContainer>
              )}
              <ProductCardCarousel products={products} actions={actions} initialProductsToRender={4} />
            </View>
          ))}
        </ScrollView>
        <View style={styles.footer}>
          <Button fullWidth textVariant="cta-label-lg" onPress={() => actions.onGoToCartClick()}>
            {GO_TO_CART}
          </Button>
        </View>
      </View>
      {state.showMiniProductBS && (
        <MiniProductSheet data={state.miniProductBSData} onClose={actions.handleMiniProductBSClose} />
      )}
    </BaseBottomSheet>
  );
}

/**
 * The panel repeats in pixels the share of the window that heightPercentage gives the sheet: a
 * window 800 high makes it 640. Both read HEIGHT, so they change together. With the height set,
 * header and footer stay in place while the sections scroll between them.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE }, DIMENSION }: ITheme) =>
  StyleSheet.create({
    panel: { flexShrink: 1, height: DIMENSION.window.height * HEIGHT },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1],
      paddingHorizontal: SIZE[2],
      paddingVertical: SIZE[1.5],
      backgroundColor: COLOR.PRIMARY[100],
    },
    picture: { width: SIZE[6], height: SIZE[6], marginRight: SIZE[0.5], borderRadius: BORDER_RADIUS[1] },
    heading: { flexShrink: 1, color: COLOR.PRIMARY[500] },
    sections: { paddingBottom: SIZE[2] },
    section: { gap: SIZE[1], paddingTop: SIZE[2] },
    title: { flexShrink: 1, paddingHorizontal: SIZE[1] },
    footer: {
      paddingHorizontal: SIZE[2],
      paddingVertical: SIZE[1.5],
      borderTopWidth: STROKE[2],
      borderTopColor: COLOR.DIVIDERS.LIGHT,
    },
  });
