export { PayOnlineCard } from './PayOnlineCard';
