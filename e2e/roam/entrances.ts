import type { Brand } from '../../backend/data/brands.ts';
import { PRODUCTS } from '../../backend/data/products.ts';
import type { Dice } from './dice.ts';

const FOR_ALL = [
  'Home',
  'Shop',
  'Search',
  'Cart',
  'BuildYourOwnKit',
  'MyProfile',
  'MyProfileContactUs',
  'MyProfileFAQ',
  'CommsHomePage',
  'SelfAssessmentHome',
  'SecondOpinion',
  'SOSearchQuestions',
  'ApplyCouponCode',
  'CheckoutInterstitial',
  'ContactSync',
  'GetApp',
  'OnboardingScreen',
];

const FOR_CUSTOMERS = [
  'MyProfileEdit',
  'MyProfileAddress',
  'MyProfileOrder',
  'MyProfileWallet',
  'SavedPaymentMethods',
  'WalletRecharge',
  'HabitHome',
  'TreatmentPlan',
  'UploadImageInterstitial',
  'SOMyQuestions',
  'SOBookmarks',
  'AddNewAddress',
  'MyProfileWalletTransactions',
  'WalletInternal',
  'HabitSummaryPage',
  'HabitViewLogs',
  'WeeklyProgress',
  'DailyTasks',
  'TreatmentMilestones',
  'OrderProcessing',
  'Locker',
  'AppleHealthPermissions',
  'RxCartAppInterstitial',
  'FormCartAndReportInterstitial',
];

type Entrance = [route: string, params?: object];

/** Where a link or a notification may put a customer. By presses alone few would get far from the home page. */
export function pickEntrance(dice: Dice, brand: Brand, isLoggedIn: boolean): Entrance {
  const { urlKey } = dice.pick(PRODUCTS[brand]);
  const filledCart: Entrance = ['ATCInterstitial', { products: { [urlKey]: 1 } }];
  return dice.pick<Entrance>([
    ...[...FOR_ALL, ...(isLoggedIn ? FOR_CUSTOMERS : ['Auth'])].map((route): Entrance => [route]),
    // The roads to an order are the longest, and matter most.
    ...Array.from({ length: 8 }, () => filledCart),
    ['ProductPage', { urlKey }],
    ['FormCart', { products: { [`${brand}1001`]: 1 } }],
    ['MiniAssessment', { category: 'Hair' }],
    ['SelfAssessmentReport', { formId: dice.pick(['sample-kit', 'sample-plain']) }],
    ['SecondOpinion', { screen: dice.pick(['experts', 'chat']) }],
  ]);
}
