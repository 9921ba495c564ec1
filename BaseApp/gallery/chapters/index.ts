import { longPage, longPageByHand } from '../long-page';
import type { IChapter } from '../types';
import { actionCards } from './actionCards';
import { addressBooks } from './addressBooks';
import { addressLists } from './addressLists';
import { afterTheOrder } from './afterTheOrder';
import { assessment } from './assessment';
import { banners } from './banners';
import { basics } from './basics';
import { bills } from './bills';
import { booking } from './booking';
import { brand } from './brand';
import { cards } from './cards';
import { cardsAndPayLater } from './cardsAndPayLater';
import { care } from './care';
import { cartRewards } from './cartRewards';
import { checkout } from './checkout';
import { failures } from './failures';
import { fields } from './fields';
import { journeys } from './journeys';
import { labels } from './labels';
import { media } from './media';
import { onboardingSteps } from './onboardingSteps';
import { oneClick } from './oneClick';
import { pages } from './pages';
import { paying } from './paying';
import { paymentPage } from './paymentPage';
import { products } from './products';
import { productSections } from './productSections';
import { recommendations } from './recommendations';
import { reviews } from './reviews';
import { search } from './search';
import { sheets } from './sheets';
import { shopFilters } from './shopFilters';
import { topBar } from './topBar';
import { wallet } from './wallet';
import { webPages } from './webPages';

export const CHAPTERS: readonly IChapter[] = [
  brand,
  basics,
  labels,
  cards,
  products,
  shopFilters,
  productSections,
  search,
  recommendations,
  reviews,
  actionCards,
  banners,
  journeys,
  care,
  booking,
  assessment,
  onboardingSteps,
  media,
  sheets,
  fields,
  topBar,
  bills,
  paymentPage,
  cartRewards,
  checkout,
  addressBooks,
  addressLists,
  paying,
  cardsAndPayLater,
  wallet,
  oneClick,
  webPages,
  afterTheOrder,
  failures,
  pages,
  longPage,
  longPageByHand,
];
