/*
 * Tests the onboarding blocks through the same path as real data: step reads what was sent,
 * viewFor finds the view, and the view is rendered with the callbacks under test. The runner of
 * actions is replaced by a mock, so the tests read which actions a press would run without running
 * them. Time is faked, which lets the stepper's ten-second limit pass at once.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { faultsWhenSpoilt } from '@testing/spoil';
import { createElement } from 'react';

import { handleSound } from '@/utils/feedback';

import { closing, inOrder } from '../../../../../backend/data/onboarding/closing';
import { type IStepCallbacks, step, viewFor } from '../step';
import { ON_BOARDING_WIDGET_MAP } from '../widgetMap';
import { StepViewsContext } from './Composition';

/**
 * Jest lifts the mock calls above the imports and lets their factories use outside variables whose
 * names begin with "mock". This one is read when a step renders, by which time it has its value.
 */
const mockRun = jest.fn(async (_actions: readonly unknown[]) => true);
jest.mock('../useStepActions', () => ({ useStepActions: () => ({ runStepActions: mockRun }) }));
// The rest of the module stays real, because the stepper's shape takes its description of a sound
// from it.
jest.mock('@/utils/feedback', () => ({ ...jest.requireActual('@/utils/feedback'), handleSound: jest.fn() }));
// A widget that throws is to fail the test, not to hide.
jest.mock('@/widgets/runtime/WidgetErrorBoundary', () => ({
  WidgetErrorBoundary: ({ children }: { children: unknown }) => children,
}));

/**
 * Data that step refuses, or that has no view, renders nothing instead of throwing.
 */
function Step({ sent, ...callbacks }: { sent: unknown } & IStepCallbacks) {
  const stepData = step(sent);
  const view = stepData && viewFor(stepData, ON_BOARDING_WIDGET_MAP);
  return (
    <StepViewsContext value={ON_BOARDING_WIDGET_MAP}>
      {view && createElement(view, { ...callbacks, data: stepData.data, stepData })}
    </StepViewsContext>
  );
}

const press = (text: string) => fireEvent.press(screen.getByText(text));
/**
 * Joins the lists of all calls into one, so a call with an empty list leaves no trace.
 */
const actionsRun = () => mockRun.mock.calls.flatMap(([actions]) => actions);
/**
 * The three items differ in what they pass on: a text, a zero, and nothing at all.
 */
const options = (multiSelect: boolean) => ({
  type: 'OPTIONS_LIST',
  data: { multiSelect, items: [{ title: 'A', dataToPass: 'a' }, { title: 'B', dataToPass: 0 }, { title: 'C' }] },
});
const page = (widget: object, more?: object) => ({
  data: inOrder({ widget }),
  footerCta: { config: { label: 'Next' }, actions: [{ action: 'SAVE' }] },
  ...more,
});
const pages = (...stepsData: object[]) => ({ type: 'STEPPER', data: { stepsData } });
const ANIMATED = { onFinishAnimationData: { jsonLink: 'https://a.test/a.json', sound: { type: 'slot' } } };

beforeEach(() => {
  jest.useFakeTimers();
  // Clears the recorded calls but keeps the implementations, so mockRun still resolves to true.
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

// The first report is the empty choice, made before any tap. With single choice a second tap on B
// keeps it, so [0] is reported twice. With multiple choice a second tap takes the item out again,
// and C, which has nothing to pass, is reported as null.
test.each([
  [false, ['A', 'B', 'B'], [[], ['a'], [0], [0]]],
  [true, ['C', 'A', 'C'], [[], [null], [null, 'a'], ['a']]],
])('options with multiSelect %s report each of %j', async (multiSelect, taps, reports) => {
  const report = jest.fn();
  await render(<Step sent={options(multiSelect)} handleWidgetAction={report} />);
  for (const title of taps) await press(title);
  expect(report.mock.calls.map(([input]) => input)).toEqual(reports);
});

test('each page needs input of its own and sends it once', async () => {
  const onComplete = jest.fn();
  const second = page(options(true), { onLoadActions: [{ action: 'SEEN' }] });
  await render(<Step sent={pages(page(options(true)), second)} onComplete={onComplete} />);
  // The first Next has no input, and A tapped twice leaves none, so the second Next does nothing
  // either. The third sends ['a'] and opens the next page, where Next is again without effect
  // until B is chosen. The last press comes after the stepper is done and must not send or
  // complete again.
  for (const text of ['Next', 'A', 'A', 'Next', 'A', 'Next', 'Next', 'B', 'Next', 'Next']) await press(text);
  expect(actionsRun()).toEqual([
    { action: 'SAVE', actionData: { selectedData: ['a'] } },
    { action: 'SEEN' },
    { action: 'SAVE', actionData: { selectedData: [0] } },
  ]);
  expect(onComplete).toHaveBeenCalledTimes(1);
});

// A bare 0 does not count as input, so the footer stays disabled, whereas the list [0] in the test
// above does count.
test.each([
  ['yes', 1],
  [0, 0],
])('a button that reports %j lets the footer be pressed %i times', async (dataToPass, times) => {
  const onComplete = jest.fn();
  const sent = { ...pages(page({ type: 'BUTTON', data: { label: 'Go', dataToPass } })), enableSkip: true };
  await render(<Step sent={sent} onComplete={onComplete} />);
  for (const text of ['Go', 'Next']) await press(text);
  expect(onComplete).toHaveBeenCalledTimes(times);
});

/**
 * Finds the player even where it is hidden from accessibility, which the query would otherwise
 * leave out.
 */
const tellPlayer = (event: string) =>
  fireEvent(screen.getByTestId('animation', { includeHiddenElements: true }), event);

test.each([
  ['ends', () => tellPlayer('animationFinish')],
  ['fails', () => tellPlayer('animationFailure')],
  ['is silent for 10 seconds', () => act(() => jest.advanceTimersByTime(10_000))],
])('a page waits until its animation %s', async (_, end) => {
  const onComplete = jest.fn();
  await render(<Step sent={pages(page(options(false), ANIMATED))} onComplete={onComplete} />);
  // The second Next comes while the animation plays and must neither run the sound again nor end
  // the page.
  for (const text of ['A', 'Next', 'Next']) await press(text);
  expect(onComplete).not.toHaveBeenCalled();
  await end();
  // Goes well past the ten-second limit, so a timer left running after the end would show up as a
  // second completion.
  await act(() => jest.advanceTimersByTime(20_000));
  expect(onComplete).toHaveBeenCalledTimes(1);
  expect(jest.mocked(handleSound).mock.calls).toEqual([[{ type: 'slot' }]]);
});

test('an animation that failed before the press holds nothing up', async () => {
  const onComplete = jest.fn();
  await render(<Step sent={pages(page(options(false), ANIMATED))} onComplete={onComplete} />);
  // No press has been made yet, so the failure alone must not complete the page; the later press
  // then does so without waiting.
  await tellPlayer('animationFailure');
  expect(onComplete).not.toHaveBeenCalled();
  for (const text of ['A', 'Next']) await press(text);
  expect(onComplete).toHaveBeenCalledTimes(1);
});

// The button that explains runs its action but stays on the step, as its own setting is false. The
// primary button has null for actions and still moves on, because it has no such setting.
test('each button of a call to action has its own actions, and its own say on moving on', async () => {
  const onComplete = jest.fn();
  const buttonCTA = {
    primaryCtaText: 'Yes',
    primaryCtaActions: null,
    cancelCtaText: 'Why?',
    cancelCtaActions: [{ actionName: 'EXPLAIN' }],
    nextStepCancelCtaAction: false,
  };
  await render(<Step sent={{ type: 'CONTENT_CTA_ACTION', data: { buttonCTA } }} onComplete={onComplete} />);
  await press('Why?');
  expect([actionsRun(), onComplete.mock.calls.length]).toEqual([[{ actionName: 'EXPLAIN' }], 0]);
  await press('Yes');
  expect(onComplete).toHaveBeenCalledTimes(1);
});

const PICTURE = 'https://a.test/a.png';

// Between them the samples cover the closing page, options with pictures, and a stepper with a
// progress bar. Each is damaged by the helper, and the list of faults that come of it must be
// empty.
test.each([
  closing({ brand: 'ZV', origin: 'https://stand.in' }),
  {
    type: 'OPTIONS_LIST',
    data: { itemsPerRow: 2, items: [{ title: 'A', image: PICTURE, imageStyles: { opacity: 1 } }] },
  },
  {
    type: 'STEPPER',
    data: {
      stepsData: [{ footerCta: { config: { label: 'Next', size: 'small' } } }],
      progressBarData: {
        stepsConfiguration: [{ label: 'A', activeIcon: { imageProps: { url: PICTURE } } }],
        config: { barHeight: 4 },
      },
    },
  },
])(
  '$type bears spoilt data',
  async (sample) => {
    expect(await faultsWhenSpoilt(<Step sent={sample} />)).toEqual([]);
  },
  30_000,
);
