/*
 * Builds onboarding answers for the back end, starts the flow and reads what the app sent.
 * `flowOf` keys the steps by their index, so two steps give the order "0", "1". After `startFlow`,
 * a test presses its way through, then checks the bodies.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { useOnBoardingFlowStore } from '@/stores/onboarding-flow';

import type { StandIn } from './standIn';

/** The answer for a flow of these steps. */
export const flowOf = (steps: readonly unknown[], onCompleteCallbackAction: readonly unknown[] = []) => ({
  'growth/onboarding': {
    data: { widgetOrder: Object.keys(steps), widgets: { ...Object(steps) }, onCompleteCallbackAction },
  },
});

/** A step with one button. */
export const buttonStep = (primaryCtaText: string, primaryCtaActions?: readonly object[], more?: object) => ({
  type: 'CONTENT_CTA_ACTION',
  data: { buttonCTA: { primaryCtaText, primaryCtaActions } },
  ...more,
});

export const startFlow = (context?: Record<string, unknown>) =>
  act(() => useOnBoardingFlowStore.getState().setFlowId('goals', context));

export const press = async (text: string) => fireEvent.press(await screen.findByText(text, {}, { timeout: 5000 }));

/**
 * The path must match whole, without "/portal/". Bodies come oldest first, repeats included.
 */
export const bodiesSentTo = ({ requests }: StandIn, path: string) =>
  requests.filter((request) => request.path === `/portal/${path}`).map(({ body }) => body);
