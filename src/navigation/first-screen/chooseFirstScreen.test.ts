/*
 * Checks which screen the app opens with and how a navigation target becomes the action that
 * replaces all screens. The first table feeds a link's target and the back end's choice to
 * `chooseFirstScreen`, the second feeds targets to `resetTo`, and both share the constants below.
 * The rows about onboarding need the flow 'seen' to be stored before they run.
 */
import type { IAppConfig } from '@/config/appConfig';

import type { INavigationTarget } from '../state';
import { chooseFirstScreen, resetTo } from './chooseFirstScreen';
import { setIsOnBoardingSeenInStorage } from './seenFlows';

/**
 * `blankNav` marks a start without a link: the target's own screen is then ignored and the back
 * end's choice counts.
 */
const ICON = { screen: 'Root', blankNav: true };
const PRODUCT = { screen: 'ProductPage', urlKey: 'serum' };
const AUTO_LOGIN = { screen: 'AutoLogin', token: 'from-the-link' };
const ONBOARDING = { screen: 'OnboardingScreen', flowId: 'new' };
/**
 * Differs from `ONBOARDING` in its flow id alone, which is the one that `beforeAll` stores.
 */
const SEEN = { ...ONBOARDING, flowId: 'seen' };
const SALE = { screen: 'Root', nestedScreen: 'Shop', category: 'sale' };

beforeAll(() => setIsOnBoardingSeenInStorage('seen'));

// The enforced row expects `SEEN` without `enforceOnboarding`, because the result is built anew
// from the screen and the flow id.
test.each<[string, INavigationTarget | null, IAppConfig['initialAppNav'], INavigationTarget]>([
  ['nothing is known', null, SALE, { screen: 'Root' }],
  ['the icon was pressed', ICON, undefined, { screen: 'Root' }],
  ['the back end names no screen', ICON, {}, { screen: 'Root' }],
  ['the back end names a screen', ICON, SALE, SALE],
  ['onboarding is due', ICON, ONBOARDING, ONBOARDING],
  ['onboarding is over', ICON, SEEN, { screen: 'Root' }],
  ['onboarding is enforced', ICON, { ...SEEN, enforceOnboarding: true }, SEEN],
  ['onboarding has no flow', ICON, { screen: 'OnboardingScreen' }, { screen: 'Root' }],
  ['a link leads to a product', PRODUCT, SALE, PRODUCT],
  ['a link comes before onboarding', PRODUCT, ONBOARDING, { ...ONBOARDING, navDataPostOnBoarding: PRODUCT }],
  ['a link logs in', AUTO_LOGIN, ONBOARDING, AUTO_LOGIN],
])('%s', async (_, linkTarget, initialAppNav, expected) => {
  expect(await chooseFirstScreen(linkTarget, initialAppNav)).toEqual(expected);
});

// A target without a screen leads to the root and loses its parameters: `category` is gone in the
// last row.
test.each([
  [SALE, { path: 'Root', screen: 'Shop', category: 'sale' }],
  [PRODUCT, { path: 'ProductPage', urlKey: 'serum' }],
  [{ category: 'sale' }, { path: 'Root' }],
])('%j replaces all screens', (target, actionData) => {
  expect(resetTo(target)).toEqual({ action: 'RESET_NAV_STACK', actionData });
});
