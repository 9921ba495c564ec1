export { ActivityCardList } from './ActivityCardList';
