export { type OnBoardingFlowId, useOnBoardingFlowStore } from './useOnBoardingFlowStore';
