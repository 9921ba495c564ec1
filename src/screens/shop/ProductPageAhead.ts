import { SCREENS } from '@/core/navigation/screenNames';
import { getMappedScreen } from '@/navigation/routeTable';
import { useAfterFirstFrame } from '@/utils/useAfterFirstFrame';

/**
 * Who looks at products is about to open one: the code of its page comes while they choose. This stands among the cards,
 * since a grid draws those only when it knows its width, and they must not wait for it.
 */
export function ProductPageAhead(): null {
  useAfterFirstFrame(() => void getMappedScreen(SCREENS.PRODUCT_PAGE)?.getComponent.load?.());
  return null;
}
