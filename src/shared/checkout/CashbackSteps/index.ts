export { type ICashbackStepsProps, CashbackSteps } from './CashbackSteps';
