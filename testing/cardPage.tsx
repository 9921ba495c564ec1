import { act } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { callAPI } from '@/session/api';
import { useEventSwitchActionsHook } from '@/widgets/actions';

type PageState = ReturnType<typeof useEventSwitchActionsHook>;

/** A page around a card. What the card asks for goes the app's own way. */
export function CardPage({ draw }: { draw: (actions: PageState[1], context: PageState[0]['context']) => ReactNode }) {
  const [{ context }, actions] = useEventSwitchActionsHook();
  return draw(actions, context);
}

type Answer = Awaited<ReturnType<typeof callAPI>>;

/**
 * For tests with `jest.mock('@/session/api')`: the calls of the back end, each answered when the test says so. Answer all:
 * the next test could not press the same again.
 */
export function holdCalls() {
  const waiting: ((answer: Answer) => void)[] = [];
  jest.mocked(callAPI).mockReset();
  jest.mocked(callAPI).mockImplementation((_url, _method, _body, _headers, onDone) => {
    const { promise, resolve } = Promise.withResolvers<Answer>();
    waiting.push((answer) => {
      if (answer) onDone?.();
      resolve(answer);
    });
    return promise;
  });
  return {
    count: () => jest.mocked(callAPI).mock.calls.length,
    /** The first that waits gets it; without one its answer is lost. */
    answer: (answer?: Answer) => act(async () => waiting.shift()!(answer)),
  };
}
