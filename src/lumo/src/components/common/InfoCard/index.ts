export { CardText, type ICardText } from './CardText';
export { type IInfoCardProps, InfoCard } from './InfoCard';
export { type ICardBox } from './InfoCard.styles';
