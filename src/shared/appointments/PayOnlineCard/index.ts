export { type IBenefitForYouCardProps, PayOnlineCard, PayOnlineCard as default } from './PayOnlineCard';
