import ImageCarousel, { type IImageCarouselProps } from '@/lumo/src/components/common/ImageCarousel';

/** Pictures of a page, one at a time. */
export const ImageCarouselMapper = ({ data, actions }: IImageCarouselProps) => (
  <ImageCarousel data={data} actions={actions} />
);

ImageCarouselMapper.actions = ['onCarouselCardClick'];
