import { useEffect, useRef } from 'react';
import { type FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { distinctKeys } from '@/utils/distinctKeys';

import { ErrorScreen, type IErrorView } from '../ErrorScreen';
import { type IGridSection, MediaBannerWithCTAContainer, ProductCardGridContainer } from '../grid';
import type { IShopWidget } from './shape';

interface IPlace {
  category?: string;
  subcategory?: string;
  source?: string;
}

interface IWidgetRendererProps {
  /** New ones begin at the top. */
  widgets: readonly IShopWidget[];
  /** What lies over the column when there is nothing to show. */
  ErrorScreenData?: IErrorView;
  isScreenError?: boolean;
  additionalParams?: IPlace;
  styles?: { widgetRendererContainerStyles?: StyleProp<ViewStyle> };
}

function mapWidgetsFromWidgetData(widgets: readonly IShopWidget[], place?: IPlace): IGridSection[] {
  const keys = distinctKeys(widgets);
  return widgets.map(({ type, widgetData }, position) => {
    const key = keys[position]!;
    switch (type) {
      case 'IMAGE_SLIDER':
        return { key, view: <MediaBannerWithCTAContainer widgetData={widgetData} {...place} /> };
      case 'CATEGORY_PRODUCT_CARD_GRID':
        return { key, ...widgetData };
    }
  });
}

/** The widgets of a category, one under the other. */
export function WidgetRenderer({
  widgets,
  ErrorScreenData,
  isScreenError = true,
  additionalParams,
  styles: callers,
}: IWidgetRendererProps) {
  const column = useRef<FlatList>(null);
  useEffect(() => {
    column.current?.scrollToOffset({ offset: 0, animated: false });
  }, [widgets]);

  const isCovered = widgets.length === 0 || isScreenError;
  return (
    <View style={styles.area}>
      <View aria-hidden={isCovered} style={styles.area}>
        <ProductCardGridContainer
          ref={column}
          sections={mapWidgetsFromWidgetData(widgets, additionalParams)}
          {...additionalParams}
          style={callers?.widgetRendererContainerStyles}
        />
      </View>
      {isCovered && (
        <ErrorScreen {...ErrorScreenData} styles={{ errorOuterContainerStyles: StyleSheet.absoluteFill }} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ area: { flex: 1 } });
