import { act, fireEvent, screen } from '@testing-library/react-native';

import { useOnBoardingFlowStore } from '@/stores/onboarding-flow';

import { createStandIn, type StandIn } from './standIn';

/** The stand-in, but with answers of the test's own for some paths under "/portal/". */
export function standInAnswering(answers: Record<string, object>): StandIn {
  const standIn = createStandIn();
  return {
    ...standIn,
    async fetch(input, init) {
      const request = new Request(input, init);
      const own = answers[new URL(request.url).pathname.replace('/portal/', '')];
      const answer = await standIn.fetch(request);
      return own ? Response.json({ isError: false, ...own }) : answer;
    },
  };
}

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

export const bodiesSentTo = ({ requests }: StandIn, path: string) =>
  requests.filter((request) => request.path === `/portal/${path}`).map(({ body }) => body);
