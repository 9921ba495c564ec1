export { type IHowDoesItDoItCardProps, HowDoesItDoItCard as default } from './HowDoesItDoItCard';
export { HowDoesItDoItCardList, type IHowDoesItDoItCardListProps } from './HowDoesItDoItCardList';
export { getFontSize, getImageSize } from './sizes';
