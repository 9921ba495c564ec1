export { CreditAndDebitCard } from './CreditAndDebitCard';
export { cvvBanner } from './CvvHelp';
export { emiBank, type IEmiBank } from './emiBanks';
