/*
 * Declares the data of the treatment content widget, from the single video up to the whole, and
 * derives the types its components use. Fallbacks stand where the code needs a value: an empty
 * list of products can be mapped, and an empty title can be passed to the handler.
 */
import {
  address,
  anyRecord,
  color,
  filledText,
  flag,
  list,
  needed,
  orElse,
  record,
  type Shaped,
  text,
} from '@/core/shape';
import { widgetHeader, widgetLayout } from '@/widgets/frames/WidgetLayout';

/**
 * `video_id` has no fallback, so a missing id stays undefined and can be told apart when the
 * videos are sorted.
 */
const video = record({
  video_id: filledText,
  title: orElse(text, ''),
  thumbnail: address,
  duration: filledText,
  link: orElse(text, ''),
  /** Further parameters of the player's screen. */
  config: anyRecord,
  watchedIcon: address,
});

/**
 * `product_id` falls back to an empty string, so it isn't certain to be unique within the list.
 */
const product = record({
  product_id: orElse(text, ''),
  name: text,
  prod_img: address,
  improves: filledText,
  improvesPrefix: orElse(text, 'Improves'),
  showStatusPill: flag,
  statusPill: record({ title: text, statusBackgroundColor: color }),
  accordion: record({ title: text, videos: list(video) }),
});

export const treatmentContent = record({
  header: widgetHeader,
  layout: widgetLayout,
  data: needed(record({ treatmentTitle: text, products: orElse(list(product), []) })),
});

export type TreatmentVideo = Shaped<typeof video>;
export type TreatmentProduct = Shaped<typeof product>;
export type TreatmentContentData = Shaped<typeof treatmentContent>['data'];
