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
import { chats } from './chats';
import { checkout } from './checkout';
import { community } from './community';
import { consultationCards } from './consultationCards';
import { consultationList } from './consultationList';
import { consultTab } from './consultTab';
import { failures } from './failures';
import { fields } from './fields';
import { habitBoosts } from './habitBoosts';
import { habitPages } from './habitPages';
import { habitTasks } from './habitTasks';
import { journeys } from './journeys';
import { labels } from './labels';
import { media } from './media';
import { notices } from './notices';
import { onboardingSteps } from './onboardingSteps';
import { oneClick } from './oneClick';
import { pages } from './pages';
import { paying } from './paying';
import { paymentPage } from './paymentPage';
import { products } from './products';
import { productSections } from './productSections';
import { recommendations } from './recommendations';
import { reportCards } from './reportCards';
import { reviews } from './reviews';
import { search } from './search';
import { sheets } from './sheets';
import { shopFilters } from './shopFilters';
import { topBar } from './topBar';
import { treatment } from './treatment';
import { wallet } from './wallet';
import { webPages } from './webPages';
import { wheels } from './wheels';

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
  consultTab,
  consultationCards,
  assessment,
  reportCards,
  chats,
  wheels,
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
  community,
  consultationList,
  habitPages,
  habitTasks,
  treatment,
  habitBoosts,
  notices,
  failures,
  pages,
  longPage,
  longPageByHand,
];
