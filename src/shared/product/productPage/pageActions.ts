/*
 * Declares the signatures of the handlers that a product's page offers to its sections, with no
 * code that runs. A section made by `createContainer` lists the names it wants, and the container
 * looks each up among the page's actions and puts in `noop` for a missing one. `useSlider` reads
 * the page's actions directly as a partial record, so there a handler can be undefined.
 */
import type { IAppAction } from '@/core/actions';
import type { Shaped } from '@/core/shape';
import type { ISlideChange } from '@/lumo/src/components/common/Slider';
import type { QuestionFormValues, ReviewFormValues } from '@/stores/reviews';
import type { IBaseProduct } from '@/utils/product';

import type { commonIconConfig } from './shape';

/**
 * Values are `unknown`, so a handler has to check a field before using it.
 */
type Fields = Readonly<Record<string, unknown>>;

/** What sections can ask of a product's page. Where a page lacks one, they get `noop`. */
export interface IProductPageActions {
  // Of every page
  onAddToCart: (product: IBaseProduct, source?: string) => void;
  onProductCardClick: (product: IBaseProduct, source?: string) => void;
  onCategoryCardClick: (category: string) => void;
  onReelsThumbnailClick: (reel: Fields) => void;
  onReadMore: (cardId: unknown, url: string) => void;
  onGenericAction: (cta: Fields) => void;
  /**
   * `usePageContent` supplies such a handler. With five questions the page first tells three and
   * `loadMoreFaqs` is true; after this call it tells all five and the flag is false.
   */
  onFaqLoadMore: () => void;
  /** Takes a widget type. */
  handleScrollToASection: (section: string) => void;
  onComponentInView: () => void;
  onViewAll: (from: string) => void;

  // Gallery and sliders
  /** The gallery tells the slide's place, a row of cards the change. */
  onSlideChange: (slide: number | ISlideChange) => void;
  onNavigateToImageSlideShow: (index: number) => void;
  onImageCarouselSlide: () => void;
  setScrollToIndex: (index: number) => void;
  onShare: () => void;

  // Choosing and buying
  onRatingClick: () => void;
  /**
   * `diagnosis` comes last because it is optional; the four values before it are required.
   */
  onVariantClick: (
    urlKey: string,
    optionType: string,
    label: string,
    labelPosition: number,
    diagnosis?: Fields,
  ) => void;
  onProductSwitchClicked: (card: IBaseProduct, source?: string) => void;
  onPincodeSubmit: (pincode: string) => void;
  onNotifyMe: () => void;
  onWalletNudgePress: (label: string, screenName: string) => void;

  // Reviews and questions
  onLoadMoreClick: (sectionName: string) => void;
  onViewAllClick: (params: Fields) => void;
  handleWriteReviewClick: (cta?: IAppAction) => void;
  /**
   * The result is `unknown`, and it is undefined where `noop` stands in, so a form can't read
   * success from the mere return of the call.
   */
  onWriteAReview: (values: ReviewFormValues) => unknown;
  onReviewUpVoteClicked: () => void;
  onReviewDownVoteClicked: () => void;
  initializeReviewsWithImages: () => void;
  getNextReviewsWithImages: () => void;
  resetReviewsWithImages: () => void;
  /**
   * Both fields are optional, so the page has to cope with a grid that brings neither icons nor a
   * distance from the end.
   */
  showMoreImagesPress: (grid: { iconConfig?: Shaped<typeof commonIconConfig>; photoIndexFromEnd?: number }) => void;
  setIsQnaBSVisible: (isVisible: boolean) => void;
  onAskAQuestion: (values: QuestionFormValues) => unknown;
  onAskQuestionClick: () => void;
  onQuestionAskedClick: (question: string) => void;
  onQNAUpVoteClicked: () => void;
  onQNADownVoteClicked: () => void;

  // Cards that the home page shows too
  onConsultCardClicked: (card: object) => void;
  onHomeCategoryCardClick: (category: string) => void;

  // Consultations
  onBookAppointment: () => void;
  /**
   * The id comes as text or as a number, so compare it only after bringing both sides to one type.
   */
  speakToExpertCta: (source: string, doctorId?: string | number) => void;
  onConsultNowClicked: () => void;
  onSwipeConsultation: () => void;
}
