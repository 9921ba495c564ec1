/*
 * Draws the groups of options and turns a press into a request for another product. The selected
 * options come from the data and not from state, so a press changes nothing here until the page
 * passes new data. In between stands productFor, which finds the product by adding up the weights
 * of the selected options. The sole state is whether a combination without a product was asked
 * for.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';

import { record } from '@/core/shape';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import type { IProductPageActions } from '@/shared/product/productPage';
import { behindShape } from '@/widgets/runtime';

import { type HandleVariantClick, RenderVariants } from './options';
import { productFor } from './productFor';
import { type IProductVariations, type IVariants, productVariations as variations } from './shape';
import { variantStyles } from './Variants.styles';

/**
 * The component takes productVariations as one prop, so the shape is wrapped in a record with that
 * name.
 */
export const VariantsContainer = behindShape(record({ productVariations: variations }), Variants);

export interface IVariantProps {
  productVariations?: IProductVariations;
  actions?: Partial<Pick<IProductPageActions, 'onVariantClick'>>;
}

/** The sizes and kinds in which a product is sold. Each is a product of its own, so choosing one is up to the page. */
export function Variants({ productVariations = {}, actions }: IVariantProps) {
  const styles = useThemedStyleSheet(variantStyles, {});
  const { NEUTRALS } = useTheme().DLS.COLOR;
  // One flag serves all groups, so the message appears under each of them: with two groups it is
  // drawn twice.
  const [hasError, setHasError] = useState(false);
  const { isEnabled, variants = [], errorMessage } = productVariations;
  // A missing isEnabled counts as off. The check has to stay below the hooks, which must not be
  // skipped on some renders.
  if (!isEnabled || variants.length === 0) return null;

  const handleVariantClick: HandleVariantClick = (optionType, weight, label, labelPosition) => {
    // With Small (1) and Mint (10) selected, a press on Large (2) looks for 2 + 10 = 12, and a
    // press on a size of weight 3 looks for 13.
    const found = productFor(productVariations, optionType, weight);
    // The pressed option is the selected one, so its product is already on the page.
    if (found === 'ON_SHOW') return;
    if (found === 'NONE') setHasError(true);
    else actions?.onVariantClick?.(found.urlKey, optionType, label, labelPosition, found.diagnosisData);
  };

  return (
    <View style={styles.selector}>
      {variants.map((group, position) => (
        <View key={position} role="radiogroup" aria-label={group.label} style={styles.group}>
          <Typography testID={group.label} variant="subheading-bold" color={NEUTRALS.BLACK}>
            {group.label}
          </Typography>
          <Options group={group} handleVariantClick={handleVariantClick} />
          {hasError && <Typography variant="tag-regular">{errorMessage}</Typography>}
        </View>
      ))}
    </View>
  );
}

Variants.actions = ['onVariantClick', 'onComponentInView'];
Variants.context = ['errorMessage', 'isEnabled', 'sectionName', 'variants', 'weightMapping', 'category', 'index'];

function Options({ group, handleVariantClick }: { group: IVariants; handleVariantClick: HandleVariantClick }) {
  const styles = useThemedStyleSheet(variantStyles, {});
  const { options, optionType, isCarousel, largerIcons } = group;
  // The position sent along is the index plus 1, so the second size goes out as 2. Larger icons
  // are for wrapping rows; a carousel keeps the small ones even if the data asks for both.
  const views = options.map((option, position) => (
    <RenderVariants
      key={position}
      state={{ ...option, optionType, labelPosition: options.findIndex(({ label }) => label === option.label) + 1 }}
      actions={{ handleVariantClick }}
      largerIcons={largerIcons && !isCarousel}
    />
  ));
  if (!isCarousel) return <View style={styles.wrappingRow}>{views}</View>;
  // The row's styles go to the content container, since gap and padding have to apply to the
  // options inside the scroller.
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.scrollingRow}>
      {views}
    </ScrollView>
  );
}
