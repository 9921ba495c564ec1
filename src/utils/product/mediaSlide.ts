import { address, filledText, needed, record, type Shaped, text } from '@/core/shape';

/** A picture or a video at the top of a product's page. */
export const mediaSlide = record({
  url: needed(address),
  /** "video"; anything else is a picture. */
  type: text,
  id: filledText,
  /** Shown in place of `url`. */
  image: address,
});
export type IMediaSlide = Shaped<typeof mediaSlide>;
