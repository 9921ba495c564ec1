import type { IAppConfig } from '@/config/appConfig';
import type { Shaped } from '@/core/shape';
import type { IFaq } from '@/shared/account/FAQAccordioun';
import type { PincodeDetails } from '@/stores/addresses';
import type { QuestionFormValues, ReviewPhoto, ReviewsMap } from '@/stores/reviews';
import type { IBaseProduct, ICateogry, IMediaSlide } from '@/utils/product';

import type { commonIconConfig, loadMore, reviewGallery } from './shape';

/** What a product's page can tell its sections. A preview and a page inside a page tell little. */
export interface IProductPageContext {
  product?: IBaseProduct;
  category?: ICateogry;
  showProductPricing?: boolean;
  isDiscontinuedProduct?: boolean;
  productCardConfig?: IAppConfig['productCardConfig'];
  greetingMessage?: string;

  // Gallery
  firstFoldContent?: readonly IMediaSlide[];
  firstFoldImages?: readonly string[];
  autoPlayDuration?: number;
  imageOverlayText?: string;
  oosOverlayVisible?: boolean;

  // Delivery
  deliveryData?: { toastText?: string };
  pincodeStatus?: PincodeDetails['pincodeBox'];

  // Questions
  faqs?: readonly IFaq[];
  loadMoreFaqs?: boolean;
  loadMoreQuestions?: Shaped<typeof loadMore>;
  isQnaBSVisible?: boolean;
  /** A question that didn't arrive, with which the sheet has opened again. */
  questionDraft?: QuestionFormValues;

  // Reviews and their photos
  loadMoreReviews?: Shaped<typeof loadMore>;
  commonIconConfig?: Shaped<typeof commonIconConfig>;
  reviewGallery?: Shaped<typeof reviewGallery>;
  isImagesLoading?: boolean;
  isTopImagesLoading?: boolean;
  makeNextApiCall?: boolean;
  loadedPhotosPreview?: readonly ReviewPhoto[];
  loadedReviewsMap?: ReviewsMap;
}
