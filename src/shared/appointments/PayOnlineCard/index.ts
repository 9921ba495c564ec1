export { type IBenefitForYouCardProps, PayOnlineCard } from './PayOnlineCard';
