import type { IMediaSlide } from '@/utils/product';

/** A product's media as a carousel takes them. */
export const toSlides = (media: readonly IMediaSlide[]) =>
  media.map((item, index) => ({
    ...item,
    id: item.id ?? `${index}_MediaSlides`,
    image: item.image ?? item.url,
    totalNumberOfSlides: media.length,
  }));

export type Slide = ReturnType<typeof toSlides>[number];
