export { type IOnBoardingFlow, type OnBoardingFlowId, useOnBoardingFlowStore } from './useOnBoardingFlowStore';
