/*
 * Shows recommended products in a tinted band, as one row or as a row for each group. Groups first
 * get their default title, then rowsOf decides how they are split into rows. The same carousel
 * settings serve the rows and the "View All" sheet, so adding to the cart works alike in both.
 * Whether the sheet is open is the one piece of state held here; the products and the cart's
 * progress come from the owner.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import ResponsiveContainer from '@/lumo/src/components/common/ResponsiveContainer';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useLocalisationContext } from '@/lumo/src/localisation';
import { useTheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';
import type { IRecommendedSummary } from '@/shared/product/RecommendationCard';
import { analytics, EVENT_MAP } from '@/utils/analytics';
import type { ICardLook } from '@/widgets/common/ProductCard';

import { CartRecommendationCarousel, type ICarouselProps } from './CartRecommendationCarousel';
import { holdsMany, type RecommendationGroups, rowsOf, titled } from './groups';
import { generateStyles } from './Recommendations.styles';
import { ViewAllSheet } from './ViewAllSheet';

/**
 * What the owner gets when a product is added: the card's summary together with the place it was
 * added from.
 */
export interface IAddRequest {
  product: IRecommendedSummary;
  isMiniCart: boolean;
  source: string;
}

interface IBandProps extends Pick<ICarouselProps, 'isCartUpdating' | 'updatingItemId' | 'isPlusIcon'> {
  /** Read through `recommendationGroups`. */
  products?: RecommendationGroups;
  actions?: {
    onAddToCart?: (request: IAddRequest) => void;
    onProductCardClick?: (product: IRecommendedSummary, from: string) => void;
  };
  productCardConfig?: ICardLook & { crossIcon?: string };
  /** One row, with a link to a sheet of all groups. */
  showViewAll?: boolean;
  source?: string;
}

/** Of the brand's colour at the top edge; by the middle of the band nothing is left of it. */
const TINT = 0.12;

/** The tinted band of recommended products. */
export function CartRecommendationContainer(props: IBandProps) {
  // `cards` keeps the cart progress, the plus icon setting and the card look, which travel through
  // the carousel to the cards untouched.
  const { products = [], actions, showViewAll = false, source = '', ...cards } = props;
  const styles = useThemedStyleSheet(generateStyles);
  const { NEUTRALS, PRIMARY } = useTheme().DLS.COLOR;
  const { CART_RECOMMENDED_TEXT, CART_ADDON, VIEW_BUTTON_TEXT } = useLocalisationContext();
  const [showsAll, setShowsAll] = useState(false);
  // Nothing is drawn for an empty list of groups. The check looks at groups and not at products,
  // and stands after the hooks so that their order holds.
  if (products.length === 0) return null;

  // The link to the sheet sits inside a row's heading, and a row without a title has no heading.
  // Filling the first title in before the rows are made gives the link its place.
  const groups = titled(products, CART_RECOMMENDED_TEXT);
  // Shared by the band and the sheet. The rows below replace `from` with the page's source when
  // "View All" is on and a source was given; the sheet keeps CART_ADDON.
  const carousel = {
    ...cards,
    initialProductsToRender: 4,
    from: CART_ADDON,
    actions: {
      onProductCardClick: actions?.onProductCardClick,
      // The card hands over its product alone; the source is added here, so the owner can tell one
      // band from another.
      onAddToCart: (product: IRecommendedSummary) => actions?.onAddToCart?.({ product, isMiniCart: false, source }),
    },
  };

  // The event is sent for the press that opens the sheet, and closing sends none.
  function handleViewAllOpen() {
    analytics.trigger(EVENT_MAP.UPSELL_VIEW_ALL_CLICKED);
    setShowsAll(true);
  }
  const handleViewAllClose = () => setShowsAll(false);

  // The colours run from a 12% tint at the top to full transparency at 53% of the height, and stay
  // clear below that. The white background shows through, so the band doesn't depend on what lies
  // behind it.
  return (
    <LinearGradient
      colors={[convertHexToRGBA(PRIMARY[500], TINT), convertHexToRGBA(PRIMARY[500], 0)]}
      locations={[0, 0.53]}
      style={[styles.band, { backgroundColor: NEUTRALS.WHITE }]}
    >
      {rowsOf(groups, showViewAll).map(({ title, products: row }, place) => (
        <View key={place}>
          {!!title && (
            <ResponsiveContainer margin={0}>
              <View style={styles.heading}>
                <Typography variant="subheading-bold" accessibilityRole="header" style={styles.title}>
                  {title}
                </Typography>
                {showViewAll && holdsMany(groups) && (
                  <CustomPressable hitSlop={12} onPress={handleViewAllOpen} testID="viewAllRecommendedProducts">
                    <Typography variant="cta-label-sm" style={styles.link}>
                      {VIEW_BUTTON_TEXT}
                    </Typography>
                  </CustomPressable>
                )}
              </View>
            </ResponsiveContainer>
          )}
          <CartRecommendationCarousel {...carousel} from={(showViewAll && source) || CART_ADDON} products={row} />
        </View>
      ))}
      {showViewAll && (
        <ViewAllSheet
          isOpen={showsAll}
          onClose={handleViewAllClose}
          crossIcon={cards.productCardConfig?.crossIcon}
          groups={groups}
          carousel={carousel}
        />
      )}
    </LinearGradient>
  );
}
