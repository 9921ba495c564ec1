import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { AskedAt } from '@/core/answers';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import type { IScreenProps } from '@/navigation/routeTable';
import { useBottomIslandStore } from '@/stores/overlays';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import { ErrorScreen, TRY_AGAIN } from '../ErrorScreen';
import { AsideBar } from '../filters/AsideBar';
import { hasEmptyGrid } from './narrowing';
import { shopParams } from './shape';
import { ShopFilters } from './ShopFilters';
import { useShop } from './useShop';
import { useShopPage } from './useShopPage';
import { WidgetizedShopShell } from './WidgetizedShopShell';
import { WidgetRenderer } from './WidgetRenderer';

/** The shop as the back end lays it out: categories at the side, each with its own widgets. */
export function ShopWidgetizedScreen({ route, navigation }: IScreenProps) {
  const routeParams = shopParams(route.params) ?? {};
  const { page, askedAt, hasFailed, reload } = useShopPage(routeParams.apiQueryParams);
  const [shop, { handleOnClick, onFilterApply }] = useShop({ pageData: { data: page, routeParams } });
  const hasIsland = useBottomIslandStore((state) => state.isCurrentScreenHaveBottomIsland);
  const styles = useThemedStyleSheet(generateStyles, hasIsland);

  const { category, subcategory } = routeParams;
  const reportView = useEffectEvent(() =>
    analytics.trigger(EVENT_MAP.SHOP_CLICKED, { category: category ?? '', subcategory: subcategory ?? '' }),
  );
  useEffect(() => {
    reportView();
  }, []);

  // So that a link chooses once, and the same link can choose again later.
  useEffect(() => {
    if (category !== '' || subcategory) navigation.setParams({ category: '', subcategory: '', filters: '' });
  }, [category, subcategory, navigation]);

  if (hasFailed) {
    const errorView = page ? page.errorScreenData : { buttonText: TRY_AGAIN };
    return <ErrorScreen {...errorView} handleOnCtaClick={reload} />;
  }
  if (!page) return <WidgetizedShopShell />;
  return (
    <AskedAt value={askedAt}>
      <View style={styles.page}>
        <AsideBar
          state={{
            list: shop.leftPaneCategories,
            selectedItem: shop.selectedItemKey,
            compareKey: shop.compareKey,
            styles: { innerContainerStyles: styles.barEnd },
          }}
          actions={{ onClick: handleOnClick }}
        />
        <View style={styles.shelf}>
          {shop.showFilters && (
            <ShopFilters
              key={shop.selectedItemKey}
              filters={shop.selectedCategoryFilters}
              selectedFilters={shop.selectedFilters}
              tagKeys={shop.tagKeys}
              onFilterApply={onFilterApply}
            />
          )}
          <WidgetRenderer
            widgets={shop.finalWidgetsToRender}
            ErrorScreenData={shop.productNotFoundData}
            isScreenError={hasEmptyGrid(shop.finalWidgetsToRender)}
            additionalParams={{ ...shop.userSelections, source: 'shop' }}
            styles={{ widgetRendererContainerStyles: styles.columnEnd }}
          />
        </View>
      </View>
    </AskedAt>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme, hasIsland: boolean) =>
  StyleSheet.create({
    page: { flex: 1, flexDirection: 'row', backgroundColor: COLOR.BACKGROUND[500] },
    shelf: { flex: 1 },
    barEnd: { marginBottom: hasIsland ? SIZE[7] : 0 },
    columnEnd: { marginBottom: hasIsland ? SIZE[8] : 0 },
  });
