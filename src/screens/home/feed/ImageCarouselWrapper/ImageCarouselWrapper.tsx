import { useFindUnderWay } from '@/actions';
import ImageCarousel, { type IImageCarouselProps } from '@/lumo/src/components/common/ImageCarousel';
import { useCarouselCardAction } from '@/navigation/hooks';

/** Pictures that work on every page. */
export function ImageCarouselWrapper({ data }: Pick<IImageCarouselProps, 'data'>) {
  return <ImageCarousel data={data} actions={useCarouselCardAction()} isPictureBusy={useFindUnderWay()} />;
}
