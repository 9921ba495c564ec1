import { useNavigation } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';

import { useEventSwitch } from '@/actions';
import { useShare } from '@/actions/device';
import { SCREENS } from '@/core/navigation/screenNames';
import { useAuthNav } from '@/navigation/hooks';
import { createCardActions, useConsultCardClicked } from '@/shared/home/cardActions';
import type { IProductPageActions } from '@/shared/product/productPage';
import { analytics, EVENT_MAP } from '@/utils/analytics';
import { useEventSwitchActionsHook, usePersonalizedCards } from '@/widgets/actions';

import { type IProductAnswer, productPageOf } from './productRequest';

const SOURCE = 'PDP';

/** What leads from a product's page to another product or another screen. */
export function useProductOperations(urlKey: string, page?: IProductAnswer) {
  const navigation = useNavigation();
  const [navigateWithLogin] = useAuthNav();
  const { genericShare } = useShare();
  const product = page?.product;
  const productUrl = product?.productUrl;

  function show(otherKey?: string): void {
    if (otherKey && otherKey !== urlKey) navigation.setParams({ urlKey: otherKey, product: undefined });
  }

  return {
    onVariantClick(variantKey, optionType, label, labelPosition, diagnosisData) {
      const variant = { urlKey: variantKey, optionType, label, labelPosition, diagnosisData };
      analytics.trigger(EVENT_MAP.VARIANT_CLICK, { product, Source: SOURCE, ...variant });
      show(variantKey);
    },
    onProductSwitchClicked(card) {
      analytics.trigger(EVENT_MAP.PD_SWITCH_CLICK, { product: card, oldProduct: product });
      show(card.urlKey);
    },
    onRatingClick: () => analytics.trigger(EVENT_MAP.RATING_CLICK, { urlKey, category: product?.category }),
    onNavigateToImageSlideShow: (activeImageIndex) =>
      navigation.navigate(SCREENS.IMAGE_SLIDE_SHOW, {
        firstFoldImages: page?.images,
        firstFoldContent: page?.firstFoldContent,
        activeImageIndex,
        category: product?.category,
        fromScreen: SOURCE,
      }),
    showMoreImagesPress: (grid) => navigation.navigate(SCREENS.PDP_IMAGE_GALLERY, { ...grid, urlKey }),
    onShare: productUrl
      ? () => void genericShare({ title: product.title, message: product.title, url: productUrl })
      : undefined,
    onWalletNudgePress: (_label, name) => navigateWithLogin({ name }),
  } satisfies Partial<IProductPageActions>;
}

/** For the cards of the home page, which a product's page can show too. */
export function useCardOperations(urlKey: string) {
  const client = useQueryClient();
  const { onEventSwitch } = useEventSwitch();
  const { handleConsultCardClicked } = useConsultCardClicked();
  const [, { onCtaClick, reloadData, handleOnRewardEarned }] = useEventSwitchActionsHook();
  const { onPersonalizedComponentView } = usePersonalizedCards({ entryPoint: SOURCE });

  // The habit card's data comes with this page.
  const alsoLoadingThisPage = (reload: () => void) => () => {
    reload();
    void client.invalidateQueries({ queryKey: productPageOf(urlKey).queryKey });
  };

  return {
    ...createCardActions({ onEventSwitch, handleConsultCardClicked, entryPoint: SOURCE }),
    onCtaClick,
    reloadData: alsoLoadingThisPage(reloadData),
    handleOnRewardEarned: alsoLoadingThisPage(handleOnRewardEarned),
    onProgressTrackerCardClick: onCtaClick,
    onPersonalizedComponentView,
  };
}
