/*
 * Hands a page's pictures to the shared carousel, with the actions declared for it and a lookup
 * for what is under way.
 */
import { useFindUnderWay } from '@/actions';
import ImageCarousel, { type IImageCarouselProps } from '@/lumo/src/components/common/ImageCarousel';

import { useDeclared } from '../../runtime/useDeclared';

/** Pictures of a page, one at a time. */
export function ImageCarouselMapper({ data }: Pick<IImageCarouselProps, 'data'>) {
  const { actions } = useDeclared(ImageCarousel);
  return <ImageCarousel data={data} actions={actions} isPictureBusy={useFindUnderWay()} />;
}

// Taken over from the carousel, so the two lists can't drift apart.
ImageCarouselMapper.actions = ImageCarousel.actions;
