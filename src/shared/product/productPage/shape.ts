import { address, count, flag, list, needed, orElse, record, type Shaped } from '@/core/shape';
import { faq } from '@/shared/account/FAQAccordioun';
import { baseProduct, mediaSlide } from '@/utils/product';
import { widgetsPage } from '@/widgets/pageShapes';

/** What a product's page and its preview have in common. */
export const productPageContent = record({
  product: needed(baseProduct),
  pageData: orElse(widgetsPage, {}),
  images: orElse(list(address), []),
  firstFoldContent: list(mediaSlide),
  faqs: orElse(list(faq), []),
});
export type IProductPageContent = Shaped<typeof productPageContent>;

/** The controls of the preview of customers' photos. */
export const commonIconConfig = record({
  closeIcon: address,
  activeLeftArrow: address,
  activeRightArrow: address,
  inActiveLeftArrow: address,
  inActiveRightArrow: address,
});

/** So many photos before the last one, the preview asks for more. */
export const reviewGallery = record({ photoIndexFromEnd: count });

/** Where the rest of a list of reviews or questions shows. */
export const loadMore = record({ shouldOpenInWebView: flag });
