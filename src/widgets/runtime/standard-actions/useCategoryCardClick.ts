/*
 * Reports the click, gives haptic feedback and then navigates, in that order.
 */
import { useNavigation } from '@react-navigation/native';

import { SCREENS } from '@/core/navigation/screenNames';
import { FEEDBACK_STYLES, handleFeedback } from '@/platform/haptics';
import { analytics, EVENT_MAP } from '@/utils/analytics';

/** Opens the shop on a category. */
export function useCategoryCardClick() {
  const { navigate } = useNavigation();

  function onCategoryCardClick(category: string): void {
    analytics.trigger(EVENT_MAP.SHOP_ZV_CLICKED, { category });
    handleFeedback({ type: FEEDBACK_STYLES.RIGID });
    // Shop is nested in Root, so the category travels in the inner params: 'hair' arrives there as
    // { category: 'hair' }.
    navigate(SCREENS.ROOT, { screen: SCREENS.SHOP, params: { category } });
  }
  return { onCategoryCardClick };
}
