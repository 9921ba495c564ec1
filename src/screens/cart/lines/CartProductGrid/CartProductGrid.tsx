/*
 * Draws a block of the cart's lines from a map of groups, each with its cards and, if asked for, a
 * title row. It serves two kinds of block: plain categories, titled by their key, and a kit, whose
 * title and summary come from `byokProducts`. `actions` reaches the cards as the same object,
 * which their memo relies on; removing a kit is the one action used here.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import { DashedLineHorizontal } from '@/lumo/src/components/common/DashedLineHorizontal';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import type { ICartKit } from '@/stores/cart';
import { categoryTitle } from '@/utils/text';

import { CartProductCard } from '../CartProductCard';
import { keysOfLines, type LineGroups } from '../categoryMapper';
import { RemoveIcon } from '../icons';
import type { ILineActions } from '../types';
import { generateStyles } from './CartProductGrid.styles';

interface ICartProductGridProps {
  state: {
    /**
     * The map's own order is the order on the screen; nothing is sorted here.
     */
    categoryMappedState?: LineGroups;
    showCategoryTitle?: boolean;
    /** The block shows the kit `byokProducts`. */
    isBYOKProduct?: boolean;
    byokProducts?: ICartKit;
  };
  actions?: ILineActions & { removeBuildYourOwnKitProducts?: () => void };
}

function TitleRow({ title, category, children }: PropsWithChildren<{ title?: string; category?: string }>) {
  const styles = useThemedStyleSheet(generateStyles);
  const { CATEGORY, NEUTRALS, PRIMARY } = useTheme().DLS.COLOR;
  // A kit's title has no category and so falls back on the primary shades.
  const shades = category ? CATEGORY(category) : PRIMARY;
  return (
    <LinearGradient colors={[shades[100], NEUTRALS.WHITE]} start={[0, 0]} end={[1, 0]} style={styles.titleRow}>
      <Typography variant="tag-bold" accessibilityRole="header" color={shades[500]} style={styles.wrapping}>
        {title}
      </Typography>
      {children}
    </LinearGradient>
  );
}

/**
 * `onRemove` is called without the press event, and may be missing. An empty `removeCtaLabel`
 * gives way to "Remove" just as a missing one does, because of `||`.
 */
function KitTitleRow({ kit, onRemove }: { kit?: ICartKit; onRemove?: () => void }) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <TitleRow title={kit?.title}>
      <CustomPressable hitSlop={12} style={styles.remove} onPress={() => onRemove?.()}>
        <RemoveIcon />
        <Typography variant="tag-bold" style={styles.removeLabel}>
          {kit?.removeCtaLabel || 'Remove'}
        </Typography>
      </CustomPressable>
    </TitleRow>
  );
}

/**
 * The amounts are labels shown as they come; nothing is added up here. A kit without a summary
 * gets an empty object, so the row still stands with "Total:" and blank amounts, and only the
 * discount's pill is left out.
 */
function KitSummary({ summary = {} }: { summary: ICartKit['pricingSummary'] }) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <>
      <DashedLineHorizontal width="100%" strokeWidth={1} />
      <View style={styles.summary}>
        <Typography variant="body-base-bold">{summary.title || 'Total:'}</Typography>
        <View style={styles.amounts}>
          {!!summary.discountText && (
            <Typography variant="x-small" style={styles.pill}>
              {summary.discountText}
            </Typography>
          )}
          <Typography variant="tag-regular" style={styles.struck}>
            {summary.actualAmountLabel}
          </Typography>
          <Typography variant="body-base-bold">{summary.discountedAmountLabel}</Typography>
        </View>
      </View>
    </>
  );
}

/** One block of the cart's lines, group by group. */
export function CartProductGrid({ state, actions }: ICartProductGridProps) {
  const { categoryMappedState, showCategoryTitle, isBYOKProduct, byokProducts } = state;
  const styles = useThemedStyleSheet(generateStyles);
  // The hook comes first, so that it runs whether or not there are groups to draw.
  if (!categoryMappedState) return null;

  // Empty groups fall out here, or a title would stand over nothing: `categoryMapper` puts the
  // gifts in even when there are none. A map of no gifts and two lines under "hair" gives one
  // group with two keys. The keys are made for a group's lines together, which keeps two lines of
  // one product apart, and `keys[index]` belongs to `lines[index]`.
  const groups = [...categoryMappedState].flatMap(([key, lines]) =>
    lines.length > 0 ? [{ key, lines, keys: keysOfLines(lines) }] : [],
  );
  return (
    <View style={[styles.block, isBYOKProduct && styles.kit]}>
      {groups.map(({ key, lines, keys }) => (
        <View key={key}>
          {showCategoryTitle &&
            (isBYOKProduct ? (
              <KitTitleRow kit={byokProducts} onRemove={actions?.removeBuildYourOwnKitProducts} />
            ) : (
              <TitleRow title={`${categoryTitle(key)} Products`} category={key} />
            ))}
          {lines.map((line, index) => (
            <CartProductCard key={keys[index]} state={{ cartProduct: line, isBYOKProduct }} actions={actions} />
          ))}
          {isBYOKProduct && <KitSummary summary={byokProducts?.pricingSummary} />}
        </View>
      ))}
    </View>
  );
}
