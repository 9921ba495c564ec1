export { InfoCardList } from './InfoCardList';
