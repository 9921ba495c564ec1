import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { TreatmentRecommendationProduct } from '@/shared/report/TreatmentRecommendationProduct';

import { groupHeights, ROW } from './groupHeights';
import type { RecommendationGroup } from './shapes';

interface IGroupLook {
  /** A kit stands in the place of its products. */
  collapsed: boolean;
  showProductPreviewBottomSheet: boolean;
}

const MOVE = { duration: 1000 };

function useMovingHeight(target: number) {
  const height = useSharedValue(0);
  useEffect(() => height.set(withTiming(target, MOVE)), [height, target]);
  return useAnimatedStyle(() => ({ height: height.get() }));
}

function TreatmentRecommendationGroup({ data, collapsed, ...preview }: IGroupLook & { data: RecommendationGroup }) {
  const { kitProduct, breakdownProducts } = data;
  const styles = useThemedStyleSheet(generateStyles);
  const [isExpanded, setIsExpanded] = useState(false);
  const heights = groupHeights({ products: breakdownProducts.length, collapsed, isExpanded });
  const containerHeight = useMovingHeight(heights.container);
  const kitHeight = useMovingHeight(heights.kit);

  if (breakdownProducts.length === 0) {
    return (
      <View style={styles.single}>
        <TreatmentRecommendationProduct product={kitProduct} showStrikeOffPrice {...preview} />
      </View>
    );
  }
  // What is clipped or covered would still be read out.
  return (
    <Animated.View style={[styles.container, { marginBottom: heights.spaceBelow }, containerHeight]}>
      <View aria-hidden={collapsed && !isExpanded}>
        {breakdownProducts.map((product, position) => (
          <View key={product.productId ?? position} style={styles.row}>
            <TreatmentRecommendationProduct product={product} {...preview} />
          </View>
        ))}
      </View>
      <Animated.View aria-hidden={!collapsed} style={[styles.kit, kitHeight]}>
        <TreatmentRecommendationProduct
          product={kitProduct}
          showStrikeOffPrice
          showExpand
          isExpanded={isExpanded}
          onExpand={() => setIsExpanded(!isExpanded)}
        />
      </Animated.View>
    </Animated.View>
  );
}

export function TreatmentRecommendationGroups({
  recommendationGroups,
  ...look
}: IGroupLook & { recommendationGroups: readonly RecommendationGroup[] }) {
  return (
    <View>
      {recommendationGroups.map((group, position) => (
        <TreatmentRecommendationGroup
          key={group.groupId ?? position}
          data={group}
          {...look}
          // Without a kit nothing would stand in the place of its products.
          collapsed={look.collapsed && !!group.kitProduct?.name}
        />
      ))}
    </View>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    single: { marginBottom: SIZE[2] },
    container: { justifyContent: 'flex-end', overflow: 'hidden' },
    row: { height: ROW },
    kit: {
      position: 'absolute',
      top: 0,
      left: 0,
      right: 0,
      overflow: 'hidden',
      backgroundColor: COLOR.BACKGROUND[500],
    },
  });
