import { useEffect, useEffectEvent, useRef } from 'react';
import type { FlatList } from 'react-native';

import { useAppActions } from '@/actions';
import { useTheme } from '@/lumo/src/theme';
import { analytics, EVENT_MAP } from '@/utils/analytics';
import { useOneAtATime } from '@/utils/useOneAtATime';

import { footerPropsOf } from './footerProps';
import { goToCartAction } from './goToCartAction';
import { findSections, productsToShow } from './kitState';
import type { KitCategory, KitParams } from './shape';
import { useKitPage } from './useKitPage';
import { useKitSelection } from './useKitSelection';

/** Joins the kit's page and the customer's selection into what the screen's views take. */
export function useBuildYourOwnKit({ byokPageCategory = 'app', category = '', source = '' }: KitParams) {
  const { data: page, isError, refetch } = useKitPage(byokPageCategory);
  // Before what the selection has to report.
  const reportView = useEffectEvent(() => analytics.trigger(EVENT_MAP.BYOK_PAGE_VIEWED, { source }));
  useEffect(() => {
    reportView();
  }, []);

  const [selection, operations] = useKitSelection(page, category);
  const { handleAppAction } = useAppActions();
  const { NEUTRALS, PRIMARY } = useTheme().DLS.COLOR;
  const rightContainerRef = useRef<FlatList>(null);
  const { attempt } = useOneAtATime();

  const { categories, milestoneTabs, bannerImageProps, widgetsProps } = page ?? {};
  const { selectedCategory, selectedSubFilter, selectedProducts } = selection;
  const selectedTier = milestoneTabs?.[selection.selectedTier] ?? {};
  const sectionsToShow = findSections(selectedCategory, selectedSubFilter) ?? selectedCategory?.sections ?? [];
  const subFilters = selectedCategory?.subFilters ?? [];

  function updateSelectedCategory(chosen: KitCategory) {
    operations.updateSelectedCategory(chosen);
    rightContainerRef.current?.scrollToOffset({ offset: 0, animated: true });
  }

  function goToCart() {
    analytics.trigger(EVENT_MAP.CHECKOUT_CLICKED, { source: 'BYOB Cart' });
    return handleAppAction(goToCartAction(selectedTier, selectedProducts));
  }

  const state = {
    hasFailed: isError,
    isByokPageDataLoading: !selection.isReady,
    selectedTier,
    milestoneTabs,
    bannerImageProps,
    asideBarProps: {
      state: {
        list: categories,
        selectedItem: selectedCategory?.name,
        compareKey: 'name' as const,
        styles: widgetsProps?.asideBarPropsStyles,
      },
      actions: { onClick: updateSelectedCategory },
    },
    pillsProps: {
      state: {
        options: subFilters.map((it) => ({
          ...it,
          isSelected: it.value === selectedSubFilter?.value,
          hideCrossIcon: true,
        })),
        styles: {
          selectedPillStyles: { backgroundColor: PRIMARY[500] },
          selectedTextStyles: { color: NEUTRALS.WHITE },
          ...widgetsProps?.pillsPropsStyles,
        },
      },
      actions: { onClick: operations.updateSelectedSubFilter },
    },
    products: productsToShow(sectionsToShow, selectedProducts, widgetsProps?.productPropsData?.addedCtaLabel),
    source: widgetsProps?.productPropsData?.source,
    footerProps: footerPropsOf(selectedTier, selectedProducts),
  };
  const actions = {
    ...operations,
    updateSelectedCategory,
    fetchBuildYourOwnKitPageData: () => void refetch(),
    onGoToCartClick: () => attempt(goToCart),
    handleOpenBottomSheetOnProductCardClick: (urlKey: string) =>
      void handleAppAction({
        action: 'OPEN_BOTTOM_SHEET',
        actionData: { type: 'MINI_PRODUCT_PAGE_BOTTOMSHEET', urlKey, source: 'BYOK' },
      }),
  };
  return [state, actions, rightContainerRef] as const;
}
