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
];

type Entrance = [route: string, params?: object];

/** Where a link or a notification may put a customer. By presses alone few would get far from the home page. */
export function pickEntrance(dice: Dice, brand: Brand, isLoggedIn: boolean): Entrance {
  const { urlKey } = dice.pick(PRODUCTS[brand]);
  const filledCart: Entrance = ['ATCInterstitial', { products: { [urlKey]: 1 } }];
  return dice.pick<Entrance>([
    ...[...FOR_ALL, ...(isLoggedIn ? FOR_CUSTOMERS : ['Auth'])].map((route): Entrance => [route]),
    filledCart,
    filledCart,
    filledCart,
    ['ProductPage', { urlKey }],
    ['FormCart', { products: { [`${brand}1001`]: 1 } }],
    ['MiniAssessment', { category: 'Hair' }],
    ['SelfAssessmentReport', { formId: dice.pick(['sample-kit', 'sample-plain']) }],
    ['SecondOpinion', { screen: dice.pick(['experts', 'chat']) }],
  ]);
}
