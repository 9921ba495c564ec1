export { type IInfoCardList, InfoCardList } from './InfoCardList';
