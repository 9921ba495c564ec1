import { SCREEN_NAMES } from './screenNames';

const letters = (text: string) => text.replace(/[^a-z]/gi, '').toLowerCase();

test('a route name spells its key, but for those that the back end knows otherwise', () => {
  const others = Object.entries(SCREEN_NAMES).filter(([key, name]) => letters(key) !== letters(name));
  expect(Object.fromEntries(others)).toEqual({
    BOTTOM_TAB_REELS: 'BT_Reels',
    COMMS_HOME: 'CommsHomePage',
    FEED_POST: 'Post',
    MINIASSESSMENT_QUESTIONS: 'MiniAssessment',
    NEW_ADD_ADDRESS: 'AddNewAddress',
    ON_BOARDING: 'OnboardingScreen',
    PAYMENT_LOADING_SCREEN: 'PaymentLoading',
    ROOT_LEVEL_TRENDS: 'Root_Trends',
    SO_CATEGORY_LANGUAGE_SELECTION: 'SoCategoryAndLanguageSelection',
    WALLET_PAYMENT_SCREEN: 'WalletPayments',
  });
});

test('no two screens share a route name', () => {
  const names = Object.values(SCREEN_NAMES);
  expect(new Set(names).size).toBe(names.length);
});
