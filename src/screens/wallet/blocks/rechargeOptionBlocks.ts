export { RechargeComponent, RechargeComponentList } from '@/shared/wallet/RechargeComponentList';

export { BalanceComponent } from './BalanceComponent';
export { WhyUseCard } from './WhyUseCard';
export { WhyUseCardList } from './WhyUseCardList';
