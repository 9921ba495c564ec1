import { act, fireEvent, screen } from '@testing-library/react-native';
import { standInWith } from '@testing/answering';
import { propertiesOf } from '@testing/events';
import { mountApp } from '@testing/mountApp';
import { bodiesSentTo, buttonStep, flowOf, press, startFlow } from '@testing/onboarding';
import { BackHandler } from 'react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { getIsOnBoardingSeenFromStorage } from '@/navigation/first-screen/seenFlows';
import { resetCustomer } from '@/session/customer';
import { useOnBoardingFlowStore } from '@/stores/onboarding-flow';

jest.mock('../steps/blocks/Spacer', () => ({
  Spacer: Object.assign(
    () => {
      throw new Error('A view that fails');
    },
    { shape: () => ({}) },
  ),
}));

const THROWING = { type: 'SPACER', data: { size: 1 } };
const REPORT = { actionName: 'TRIGGER_EVENTS', actionData: { eventName: 'Ended', eventData: { own: 1 } } };
const SAVE = { actionName: 'ENDPOINT', actionData: { endpointUrl: 'growth/goals', endpointType: 'POST' } };
const TO_CART = { actionName: 'APP_NAV', actionData: { path: 'Cart' } };

const composition = (...widgets: unknown[]) => ({
  type: 'COMPOSITION_WIDGETS',
  data: { widgetOrder: Object.keys(widgets), widgets: { ...Object(widgets) } },
});

async function run(steps: unknown[], closing: unknown[] = [], context?: Record<string, unknown>) {
  const app = await mountApp({ standIn: standInWith(flowOf(steps, closing)) });
  await startFlow(context);
  return app;
}

/** The app's first start, with a flow that is due. */
function launch(answers: Record<string, object>, link?: string) {
  const standIn = standInWith(answers);
  standIn.configure({ initialAppNav: { screen: 'OnboardingScreen', flowId: 'welcome' } });
  return mountApp({ standIn, link });
}

test('steps show in their order; a second later the closing actions run once, with the context', async () => {
  const app = await run([buttonStep('One'), buttonStep('Two')], [null, REPORT, TO_CART], { from: 'card' });
  await press('One');
  await press('Two');
  await app.pass(900);
  expect(screen.queryByTestId('onboarding')).toBeNull();
  expect(await getIsOnBoardingSeenFromStorage('goals')).toBe(true);
  expect(await propertiesOf('Ended')).toEqual([]);
  await app.pass(3000);
  expect(await propertiesOf('Ended')).toEqual([{ own: 1, enableSkip: false, skipEntireFlow: false }]);
  expect(app.route()).toMatchObject({ name: 'Cart', params: { from: 'card' } });
  expect(bodiesSentTo(app.standIn, 'growth/onboarding')).toEqual([{ type: 'goals' }]);
});

test('a skip of the whole flow doesn’t count as seen, and the closing actions hear of it', async () => {
  const skippable = { enableSkip: true, skipEntireFlow: true };
  const app = await run([buttonStep('One', [], skippable), buttonStep('Two')], [REPORT]);
  await press('Skip');
  await app.pass(3000);
  expect(screen.queryByText('Two')).toBeNull();
  expect(await propertiesOf('Onboarding Skipped')).toEqual([
    { stepId: 'CONTENT_CTA_ACTION', flowId: 'goals', ...skippable },
  ]);
  expect(await propertiesOf('Ended')).toEqual([{ own: 1, ...skippable }]);
  expect(await getIsOnBoardingSeenFromStorage('goals')).toBe(false);
});

test('a second press hands the actions on again, sends its request once, and moves on by one step', async () => {
  const app = await run([buttonStep('One', [SAVE, REPORT]), buttonStep('Two'), buttonStep('Three')]);
  app.standIn.faults.set({ path: '/portal/growth/goals', kind: 'slow' });
  await press('One');
  await press('One');
  await app.pass(4000);
  expect(screen.getByText('Two')).toBeOnTheScreen();
  expect(bodiesSentTo(app.standIn, 'growth/goals')).toHaveLength(1);
  expect(await propertiesOf('Ended')).toHaveLength(2);
});

test('an answer that comes after "Skip" moves nothing', async () => {
  const app = await run([buttonStep('One', [SAVE], { enableSkip: true }), buttonStep('Two'), buttonStep('Three')]);
  app.standIn.faults.set({ path: '/portal/growth/goals', kind: 'slow' });
  await press('One');
  await press('Skip');
  await app.pass(4000);
  expect(screen.getByText('Two')).toBeOnTheScreen();
  expect(screen.getByText('Please choose an answer.')).toBeOnTheScreen();
});

test('what has nothing to show is passed over; in a composition a widget that throws hides only itself', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  await run([
    { type: 'CUSTOM_RENDER_WIDGET', data: { html: 'Hello' } },
    { type: 'STEPPER', data: { stepsData: [] } },
    THROWING,
    composition({ type: 'HOLOGRAM', data: { size: 1 } }),
    composition(THROWING, buttonStep('Inside')),
    buttonStep('Last'),
  ]);
  await press('Inside');
  expect(screen.getByText('Last')).toBeOnTheScreen();
});

test.each([null, { type: 'constructor' }])(
  'a step such as %j stays, and leaves the app to its customer',
  async (step) => {
    const app = await run([buttonStep('One'), step, buttonStep('Two')]);
    await press('One');
    await app.pass(3000);
    expect(screen.queryByTestId('onboarding')).toBeNull();
    await fireEvent.press(screen.getByLabelText(/^Shop, tab/));
    expect(app.route()?.name).toBe('Shop');
  },
);

test('a flow that comes empty changes nothing, and can be asked for again', async () => {
  const app = await mountApp({ standIn: standInWith({ 'growth/onboarding': { data: {} } }) });
  await act(() => navigationRef.navigate('Cart'));
  for (const requests of [1, 2]) {
    await startFlow();
    await app.pass(1000);
    expect(bodiesSentTo(app.standIn, 'growth/onboarding')).toHaveLength(requests);
  }
  expect(app.route()?.name).toBe('Cart');
});

test('"Continue" stands under what offers no press that could move the flow on, and nowhere else', async () => {
  const text = (words: string) => ({ type: 'TEXT', data: { text: words } });
  const footerCta = { config: { label: 'Next' } };
  await run([
    text('Alone'),
    composition(text('Together'), { type: 'BUTTON', data: { label: 'Read more' } }),
    { type: 'OPTIONS_LIST', data: { items: [{ title: 'Options' }] } },
    { type: 'HABIT_TASK_CARD', data: { button: { text: 'Locked', isDisabled: true } } },
    { type: 'STEPPER', data: { stepsData: [{ data: composition(text('No footer')).data }] } },
    { type: 'STEPPER', data: { stepsData: [{ data: composition(text('No input')).data, footerCta }] } },
    { ...text('Skippable'), enableSkip: true },
    composition(text('Welcome'), buttonStep('Onward')),
    { type: 'CONTENT_CTA_ACTION', data: { buttonCTA: { primaryCtaText: 'Stays', nextStepPrimaryCtaAction: false } } },
  ]);
  for (const shown of ['Alone', 'Together', 'Options', 'Locked', 'No footer', 'No input']) {
    await screen.findByText(shown);
    expect(screen.queryAllByText('Next')).toHaveLength(shown === 'No input' ? 1 : 0);
    await press('Continue');
  }
  for (const offered of ['Skip', 'Onward', 'Stays']) {
    expect(screen.queryByText('Continue')).toBeNull();
    await press(offered);
  }
  expect(screen.getByText('Stays')).toBeOnTheScreen();
});

test('an animation that stands twice in a row plays twice', async () => {
  const animation = { type: 'ANIMATION', data: { jsonLink: 'https://a.test/a.json', closeAfterAnimation: true } };
  const app = await run([animation, animation, buttonStep('Last')]);
  const end = async () => fireEvent((await screen.findAllByTestId('animation')).at(-1)!, 'animationFinish', false);
  await screen.findByTestId('animation-overlay');
  await end();
  await app.pass(1000);
  expect(screen.queryByText('Last')).toBeNull();
  await end();
  expect(screen.getByText('Last')).toBeOnTheScreen();
});

test('a closing action may start the same flow again, and a skip tells its name', async () => {
  const again = { actionName: 'START_ON_BOARDING', actionData: { type: 'goals' } };
  const app = await run([buttonStep('One', [], { enableSkip: true })], [again]);
  await press('One');
  await app.pass(1500);
  expect(screen.getByText('One')).toBeOnTheScreen();
  await press('Skip');
  expect(await propertiesOf('Onboarding Skipped')).toMatchObject([{ flowId: { type: 'goals' } }]);
});

describe('at the first start', () => {
  const NOTE = { actionName: 'SET_IN_LOCAL_STORAGE', actionData: { key: 'ON_BOARDING_welcome', value: 'true' } };

  test.each([
    ['no closing action', [], ['Root'], 'OnboardingScreen'],
    ['one that opens a screen', [TO_CART], ['Root', 'Cart'], 'OnboardingScreen'],
    [
      'one that opens the tabs',
      [{ actionName: 'APP_NAV', actionData: { path: 'Root' } }],
      ['Root'],
      'OnboardingScreen',
    ],
    ['one that notes the flow as seen', [NOTE], ['Root'], 'Root'],
  ])('with %s the skeleton gives way to %j, and the next start opens %s', async (_, closing, stack, next) => {
    const app = await launch(flowOf([buttonStep('One')], closing));
    await screen.findByText('One');
    expect(app.stack()).toEqual(['OnboardingScreen']);
    await press('One');
    await app.until(() => expect(app.stack()).toEqual(stack));
    await app.relaunch();
    expect(app.stack()).toEqual([next]);
  });

  test.each([
    ['a refusal', { ...flowOf([buttonStep('One')])['growth/onboarding'], isError: true }],
    ['an empty answer', {}],
    ['a flow without steps', { data: { widgetOrder: [] } }],
  ])('after %s the tabs open, and the flow stays due', async (_, answer) => {
    const app = await launch({ 'growth/onboarding': answer });
    await app.until(() => expect(app.stack()).toEqual(['Root']));
    expect(await getIsOnBoardingSeenFromStorage('welcome')).toBe(false);
    expect(useOnBoardingFlowStore.getState().flowId).toBeUndefined();
  });

  test('the back key goes a step back in the login, then out of the app, and never under the flow', async () => {
    const listeners = new Set<() => unknown>();
    const listen = jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, listener) => {
      listeners.add(listener as () => unknown);
      return { remove: () => void listeners.delete(listener as () => unknown) };
    });
    const exitApp = jest.spyOn(BackHandler, 'exitApp').mockImplementation(() => {});
    const pressBack = () => act(() => void [...listeners].findLast((listener) => listener()));
    const app = await launch(flowOf([{ type: 'AUTHENTICATION' }]));
    await fireEvent.changeText(await screen.findByTestId('phoneNumber'), '9000000000');
    await press('Proceed');
    await screen.findByTestId('otp');
    await pressBack();
    expect(screen.getByTestId('phoneNumber')).toBeOnTheScreen();
    expect(exitApp).not.toHaveBeenCalled();
    await pressBack();
    expect(app.stack()).toEqual(['OnboardingScreen']);
    expect(exitApp).toHaveBeenCalledTimes(1);
    listen.mockRestore();
  });

  test('nobody is left on the skeleton when the flow goes with its customer', async () => {
    const app = await launch(flowOf([buttonStep('One')]));
    await screen.findByText('One');
    await act(resetCustomer);
    await app.until(() => expect(app.stack()).toEqual(['Root']));
  });
});

test.each([
  ['opens after a flow whose end forgets it', flowOf([null])['growth/onboarding'], 'Cart'],
  ['is forgotten when the flow can’t be had', { isError: true }, 'Home'],
])('where the customer was headed %s', async (_, answer, expected) => {
  const app = await mountApp({ standIn: standInWith({ 'growth/onboarding': answer }) });
  const params = { flowId: 'welcome', navDataPostOnBoarding: { screen: 'Cart', coupon: 'NEW' } };
  await act(() => navigationRef.navigate('OnboardingScreen', params));
  await app.until(() => expect(app.stack()).not.toContain('OnboardingScreen'));
  expect(app.route()?.name).toBe(expected);
});

test('the events name a flow as it was asked for, but for what nobody may know', async () => {
  await mountApp({ standIn: standInWith(flowOf([buttonStep('One', [], { enableSkip: true })])) });
  const navDataPostOnBoarding = { screen: 'Cart', coupon: 'NEW', token: 'secret' };
  await act(() => navigationRef.navigate('OnboardingScreen', { flowId: 'welcome', navDataPostOnBoarding }));
  await press('Skip');
  const deepLink = { actionName: 'RESET_NAV_STACK', actionData: { path: 'Cart', coupon: 'NEW' } };
  expect(await propertiesOf('Onboarding Skipped')).toMatchObject([{ flowId: { type: 'welcome', deepLink } }]);
  expect(JSON.stringify(await propertiesOf('Onboarding Skipped'))).not.toContain('secret');
});
