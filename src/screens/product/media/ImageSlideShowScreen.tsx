/*
 * Shows a product's slides full screen and reports back to the page that opened it through
 * callbacks carried in the route parameters.
 */
import { goBack } from '@/actions';
import { anything, callback, count, list, record, text } from '@/core/shape';
import type { IScreenProps } from '@/navigation/routeTable';
import { ImageSlideShow } from '@/shared/product/ImageSlideShow';
import { mediaSlide } from '@/utils/product';

export const parameters = record({
  firstFoldImages: list(anything),
  firstFoldContent: list(mediaSlide),
  activeImageIndex: count,
  category: text,
  fromScreen: text,
  onGallerySlideChange: callback<(index: number) => void>(),
  setScrollAnalytics: callback<(isOn: boolean) => void>(),
});

export function ImageSlideShowScreen({ navigation, route }: IScreenProps) {
  // What isn't named here, firstFoldContent, category and fromScreen, stays in shown and goes on
  // to the slideshow as props.
  const { firstFoldImages, activeImageIndex, onGallerySlideChange, setScrollAnalytics, ...shown } =
    parameters(route.params) ?? {};

  // A second press during the closing transition finds the screen unfocused and does nothing. Only
  // a page that calls itself PDP has its scroll analytics switched on again.
  function onGoBack() {
    if (!navigation.isFocused()) return;
    if (shown.fromScreen === 'PDP') setScrollAnalytics?.(true);
    goBack(navigation, 1);
  }

  return (
    <ImageSlideShow
      {...shown}
      // The gallery that leads here shows its slides also when the product lacks this list.
      images={firstFoldImages?.length ? firstFoldImages : shown.firstFoldContent}
      initialSlideIndex={activeImageIndex}
      actions={{ onGallerySlideChange, onGoBack }}
    />
  );
}
