import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';

import { useTheme } from '@/lumo/src/theme';
import type { IScreenProps } from '@/navigation/routeTable';
import { whenCustomerLeaves } from '@/session/customer';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import { ErrorScreen, TRY_AGAIN } from '../ErrorScreen';
import { readChoice, readShopParams } from './shopChoice';
import { ALL_PRODUCTS_TAB, type IShopTab } from './shopPage';
import { ShopScreen } from './ShopScreen';
import { ShopAppShell } from './skeletons';
import { TabButtons } from './TabButtons';
import { idOfShownTab, isEmptyPage, pageOfTab } from './tabs';
import { useShopPageWithCategories } from './useShopPageWithCategories';

/** The tab that the customer pressed stays, until another page sends them to a new concern. */
function useSelectedTab(category: string, isFocused: boolean) {
  const [selectedId, setSelectedId] = useState<string>();
  const [before, setBefore] = useState({ category, isFocused });
  if (before.category !== category || before.isFocused !== isFocused) {
    setBefore({ category, isFocused });
    if (!before.isFocused && category && category !== before.category) setSelectedId(undefined);
  }
  return [selectedId, setSelectedId] as const;
}

/** The shop as tabs of products. What it is narrowed to stands in its route. */
export function ShopWithCategories({ route, navigation }: IScreenProps) {
  const { BACKGROUND } = useTheme().DLS.COLOR;
  const choice = readChoice(route.params);
  const isFocused = useIsFocused();
  const [state, { reload }] = useShopPageWithCategories(choice);
  const [selectedId, setSelectedId] = useSelectedTab(choice.category, isFocused);

  const reportVisit = useEffectEvent(() =>
    analytics.trigger(EVENT_MAP.SHOP_CLICKED, { ...readShopParams(route.params).analyticsData }),
  );
  useEffect(() => reportVisit(), []);
  // What troubles one customer is nothing for the next one to see.
  useEffect(
    () => whenCustomerLeaves(() => navigation.setParams({ category: '', subCategory: '', subCategoryTwo: '' })),
    [navigation],
  );

  function selectTab({ id, title }: IShopTab) {
    analytics.trigger(EVENT_MAP.CTA_CLICKED, { Text: title, Source: 'ShopPage' });
    setSelectedId(id);
  }

  function drawPage() {
    const { shopData, isLoading, isProductsLoading, hasFailed } = state;
    if (!state.shopTabFocusedAndDataRefetched) return <ShopAppShell />;
    if (!shopData)
      return hasFailed ? <ErrorScreen buttonText={TRY_AGAIN} handleOnCtaClick={reload} /> : <ShopAppShell />;

    const { tabs } = shopData;
    const shownId = idOfShownTab(tabs, selectedId, choice.category);
    const pageData = pageOfTab(shopData, shownId);
    if (isLoading && isEmptyPage(pageData)) return <ShopAppShell />;
    return (
      <>
        {tabs.length > 1 && <TabButtons tabs={tabs} activeId={shownId} onSelect={selectTab} />}
        <ShopScreen
          key={shownId}
          pageData={pageData}
          commonShopData={{ ...shopData.page, initialCategory: choice.category }}
          isAllProductsTab={tabs.length < 2 || shownId === ALL_PRODUCTS_TAB}
          currentCategory={choice.category}
          initialSubCategories={choice.subCategory}
          initialSecondSubCategories={choice.subCategoryTwo}
          isProductsLoading={isProductsLoading}
          hasFailed={hasFailed}
          onRetry={reload}
        />
      </>
    );
  }

  return isFocused ? <View style={{ flex: 1, backgroundColor: BACKGROUND[500] }}>{drawPage()}</View> : null;
}
