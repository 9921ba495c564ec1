export { CashbackSteps } from './CashbackSteps';
