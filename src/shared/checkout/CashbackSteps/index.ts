export { CashbackSteps, CashbackSteps as default, type ICashbackStepsProps } from './CashbackSteps';
