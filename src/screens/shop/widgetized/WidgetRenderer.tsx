import { type ComponentType, useEffect, useRef, useState } from 'react';
import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { WidgetErrorBoundary } from '@/widgets/runtime';

import { ErrorScreen, type IErrorView } from '../ErrorScreen';
import { MediaBannerWithCTAContainer, ProductCardGridContainer } from '../grid';
import type { IShopWidget } from './shape';

interface IShelf {
  category?: string;
  subcategory?: string;
  source?: string;
}

type IWidgetProps<Widget> = Widget & IShelf & { index: number; showErrorScreen: (isEmpty?: boolean) => void };

export const WIDGET_COMPONENT_MAP: { [Widget in IShopWidget as Widget['type']]: ComponentType<IWidgetProps<Widget>> } =
  {
    IMAGE_SLIDER: MediaBannerWithCTAContainer,
    CATEGORY_PRODUCT_CARD_GRID: ProductCardGridContainer,
  };

export const mapWidgetsFromWidgetData = ({ widgets }: { widgets: readonly IShopWidget[] }) =>
  widgets.map((widget) => ({
    ...widget,
    Component: WIDGET_COMPONENT_MAP[widget.type] as ComponentType<IWidgetProps<IShopWidget>>,
  }));

interface IWidgetRendererProps {
  widgets: readonly IShopWidget[];
  /** What they were chosen by. Another choice begins at the top; fresh data doesn't. */
  choice?: string;
  /** What lies over the column when there is nothing to show. */
  ErrorScreenData?: IErrorView;
  isScreenError?: boolean;
  additionalParams?: IShelf;
  styles?: { widgetRendererContainerStyles?: StyleProp<ViewStyle> };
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
  const entries = mapWidgetsFromWidgetData({ widgets });
  const column = useRef<FlatList<(typeof entries)[number]>>(null);
  useEffect(() => {
    column.current?.scrollToOffset({ offset: 0, animated: false });
  }, [choice]);

  // A widget's report holds for the list that it stood in.
  const [reportedEmpty, setReportedEmpty] = useState<readonly IShopWidget[]>();
  const showErrorScreen = (isEmpty = false) => setReportedEmpty(isEmpty ? widgets : undefined);
  const isCovered = widgets.length === 0 || isScreenError || reportedEmpty === widgets;

  return (
    <View style={styles.area}>
      <FlatList
        ref={column}
        aria-hidden={isCovered}
        data={entries}
        keyExtractor={({ id }, index) => id ?? String(index)}
        showsVerticalScrollIndicator={false}
        style={callers?.widgetRendererContainerStyles}
        renderItem={({ item: { Component, ...widget }, index }) => (
          <WidgetErrorBoundary widgetIdentifier={widget.type} drawnFrom={[widget.widgetData]}>
            <Component {...widget} {...additionalParams} index={index} showErrorScreen={showErrorScreen} />
          </WidgetErrorBoundary>
        )}
      />
      {isCovered && (
        <ErrorScreen {...ErrorScreenData} styles={{ errorOuterContainerStyles: StyleSheet.absoluteFill }} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ area: { flex: 1 } });
