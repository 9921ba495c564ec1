/*
 * Collects the chapters of the gallery into one list, CHAPTERS. The modules in the folders beside
 * this one each hand over a finished IChapter object, and long-page, one level up, hands over two.
 * Importing a chapter runs its module, so constants at the top level of a chapter are built when
 * this list is first loaded, while its sample components run when something renders them. The
 * imports are sorted by path and say nothing about the order of the list.
 */
import { longPage, longPageByHand } from '../long-page';
import type { IChapter } from '../types';
import { addressBooks } from './buying/addressBooks';
import { addressLists } from './buying/addressLists';
import { afterTheOrder } from './buying/afterTheOrder';
import { bills } from './buying/bills';
import { cardsAndPayLater } from './buying/cardsAndPayLater';
import { cartRewards } from './buying/cartRewards';
import { checkout } from './buying/checkout';
import { oneClick } from './buying/oneClick';
import { paying } from './buying/paying';
import { paymentPage } from './buying/paymentPage';
import { wallet } from './buying/wallet';
import { assessment } from './doctors/assessment';
import { booking } from './doctors/booking';
import { care } from './doctors/care';
import { chats } from './doctors/chats';
import { community } from './doctors/community';
import { consultationCards } from './doctors/consultationCards';
import { consultationList } from './doctors/consultationList';
import { consultTab } from './doctors/consultTab';
import { reportCards } from './doctors/reportCards';
import { habitBoosts } from './habits/habitBoosts';
import { habitPages } from './habits/habitPages';
import { habitTasks } from './habits/habitTasks';
import { journeys } from './habits/journeys';
import { treatment } from './habits/treatment';
import { actionCards } from './library/actionCards';
import { banners } from './library/banners';
import { basics } from './library/basics';
import { brand } from './library/brand';
import { cards } from './library/cards';
import { failures } from './library/failures';
import { fields } from './library/fields';
import { labels } from './library/labels';
import { media } from './library/media';
import { notices } from './library/notices';
import { pages } from './library/pages';
import { sheets } from './library/sheets';
import { topBar } from './library/topBar';
import { wheels } from './library/wheels';
import { onboardingSteps } from './onboardingSteps';
import { products } from './shop/products';
import { productSections } from './shop/productSections';
import { recommendations } from './shop/recommendations';
import { reviews } from './shop/reviews';
import { search } from './shop/search';
import { shopFilters } from './shop/shopFilters';
import { webPages } from './webPages';

/**
 * The order of the chapters is set here and is independent of the imports, so a new chapter needs
 * both an import and an entry at the wanted place. An import without an entry leaves the chapter
 * out of the list. The readonly type makes the compiler refuse a push or an in-place sort by a
 * consumer; take a copy to reorder it. The labels entry is the one from the library folder.
 */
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
