/*
 * Offers the onboarding container as an overlay tied to the store's `flowId`; an empty id counts
 * as no flow.
 */
import { lazyOverlay } from '@/core/lazy';
import { useOnBoardingFlowStore } from '@/stores/onboarding-flow';

const useHasFlow = () => useOnBoardingFlowStore(({ flowId }) => Boolean(flowId));

export const mounts = {
  OnboardingContainer: lazyOverlay(useHasFlow, () =>
    import('./flow').then(({ OnboardingContainer }) => OnboardingContainer),
  ),
};
