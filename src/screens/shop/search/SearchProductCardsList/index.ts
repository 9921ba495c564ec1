export {
  type ISearchProductCardsListProps,
  LIST_HEADING,
  SearchProductCardsList,
  UNDER_KEYBOARD,
} from './SearchProductCardsList';
