import { useEffect, useRef } from 'react';
import { type FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { distinctKeys } from '@/utils/distinctKeys';

import { ErrorScreen, type IErrorView } from '../ErrorScreen';
import { type IShelfSection, MediaBannerWithCTAContainer, ProductShelf } from '../grid';
import type { IShopWidget } from './shape';

interface IPlace {
  category?: string;
  subcategory?: string;
  source?: string;
}

interface IWidgetRendererProps {
  widgets: readonly IShopWidget[];
  /** What they were chosen by. Another choice begins at the top; fresh data doesn't. */
  choice?: string;
  /** What lies over the column when there is nothing to show. */
  ErrorScreenData?: IErrorView;
  isScreenError?: boolean;
  additionalParams?: IPlace;
  styles?: { widgetRendererContainerStyles?: StyleProp<ViewStyle> };
}

function sectionOf(widget: IShopWidget, key: string, place?: IPlace): IShelfSection {
  switch (widget.type) {
    case 'IMAGE_SLIDER':
      return { key, view: <MediaBannerWithCTAContainer widgetData={widget.widgetData} {...place} /> };
    case 'CATEGORY_PRODUCT_CARD_GRID':
      return { key, ...widget.widgetData };
  }
}

/** The widgets of a category, one under the other. */
export function WidgetRenderer({
  widgets,
  choice,
  ErrorScreenData,
  isScreenError = true,
  additionalParams,
  styles: callers,
}: IWidgetRendererProps) {
  const column = useRef<FlatList>(null);
  useEffect(() => {
    column.current?.scrollToOffset({ offset: 0, animated: false });
  }, [choice]);

  const keys = distinctKeys(widgets);
  const isCovered = widgets.length === 0 || isScreenError;
  return (
    <View style={styles.area}>
      <View aria-hidden={isCovered} style={styles.area}>
        <ProductShelf
          ref={column}
          sections={widgets.map((widget, position) => sectionOf(widget, keys[position]!, additionalParams))}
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
