/*
 * Follows the carousel from its request to the second action of a button. A faked `fetch` notes
 * each path in `asked` and answers with `coachCards` as they stand at that moment, while a mocked
 * `useEventSwitch` records the actions that are run. Each test sets its cards before it renders
 * and starts the request with `disableFetch: false`.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { connectCore } from '@testing/connectCore';
import { queryClient, QueryProvider } from '@testing/queryClient';

import { AskedAt, nextMoment } from '@/core/answers';

import CoachCardCarousel, { type ICoachCardCarouselProps } from '.';

const mockOnEventSwitch = jest.fn();
// Jest lifts this call above the imports and lets the factory refer to an outer variable whose
// name begins with `mock`. The inner arrow reads it at render time, when the constant has its
// value.
jest.mock('@/actions/useEventSwitch', () => ({ useEventSwitch: () => ({ onEventSwitch: mockOnEventSwitch }) }));

const seen = { action: 'TRIGGER_EVENTS', actionData: { eventName: 'Seen' } };
const cta = {
  label: 'Log breakfast',
  firstAction: { action: 'ENDPOINT', actionData: { endpointUrl: 'log' } },
  secondAction: { action: 'APP_NAV', actionData: { path: 'Cart' } },
};

const asked: string[] = [];
let coachCards: object[];
/** The back end answers when this is over. */
let pause = Promise.resolve();
beforeEach(() => {
  jest.resetAllMocks();
  // An answer kept from an earlier test could spare the next one its request and upset the counts
  // in `asked`.
  queryClient.clear();
  asked.length = 0;
  coachCards = [{ header: { title: 'Kavita' }, footer: { cta } }];
  connectCore({
    async fetch(input, init) {
      asked.push(new URL(new Request(input, init).url).pathname);
      await pause;
      return Response.json({ data: { coachCards, onMountEvents: [seen] } });
    },
  });
});

const widget = { header: { title: { text: 'Your care team' } }, data: { apiConfig: { url: 'coach/cards' } } };
const page = (props: ICoachCardCarouselProps) => (
  <QueryProvider>
    <CoachCardCarousel {...props} />
  </QueryProvider>
);

test('the cards come once the page lets them', async () => {
  const { rerender } = await render(page(widget));
  expect(screen.toJSON()).toBeNull();
  expect(asked).toEqual([]);

  await rerender(page({ ...widget, dynamicState: { disableFetch: false } }));
  expect(await screen.findByText('Kavita')).toBeOnTheScreen();
  expect(screen.getByText('Your care team')).toBeOnTheScreen();
  expect(asked).toEqual(['/coach/cards']);
  expect(mockOnEventSwitch.mock.calls).toEqual([[seen.action, seen.actionData]]);
});

test('an answer without cards shows nothing, but what it asks for is done', async () => {
  coachCards = [];
  // Holding the answer back keeps the skeleton on the screen until it has been checked. `pause`
  // stays resolved after `goOn`, so it does not hold up later tests.
  const { promise, resolve: goOn } = Promise.withResolvers<void>();
  pause = promise;
  await render(page({ widgetData: { ...widget, dynamicState: { disableFetch: false } } }));
  expect(screen.getByTestId('coach-cards-skeleton')).toBeOnTheScreen();
  goOn();
  await waitFor(() => expect(screen.toJSON()).toBeNull());
  expect(mockOnEventSwitch).toHaveBeenCalledTimes(1);
});

test('what an answer asks for is done again with the next one, also an equal one', async () => {
  // Each call makes a later moment, as a new visit to the page would. Both answers are equal, so
  // two runs of the event show that it goes by the visit and not by a change in the cards.
  const visit = () => (
    <AskedAt value={nextMoment()}>{page({ ...widget, dynamicState: { disableFetch: false } })}</AskedAt>
  );
  const { rerender } = await render(visit());
  await screen.findByText('Kavita');
  expect(mockOnEventSwitch).toHaveBeenCalledTimes(1);
  await rerender(visit());
  await waitFor(() => expect(mockOnEventSwitch).toHaveBeenCalledTimes(2));
  expect(asked).toHaveLength(2);
});

test('a call that succeeds leads on to the second action', async () => {
  await render(page({ ...widget, dynamicState: { disableFetch: false } }));
  const button = await screen.findByText('Log breakfast');
  // The mount event has already used the mock, so its calls are cleared first. The mock then
  // reports success through `onDone`, which leads on to the second action; the first action's data
  // arrives with that callback added, hence the partial match below.
  mockOnEventSwitch.mockReset().mockImplementation(async (_name, { onDone }) => onDone?.({ status: true, data: {} }));
  await fireEvent.press(button);
  expect(mockOnEventSwitch.mock.calls).toEqual([
    ['ENDPOINT', expect.objectContaining(cta.firstAction.actionData)],
    ['APP_NAV', cta.secondAction.actionData],
  ]);
});
