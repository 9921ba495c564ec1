/*
 * Chooses the screen on which a roaming visitor starts, with the params it needs and sometimes a
 * trail of presses that leads deeper. Builders make groups of entrances to fit the visitor's
 * brand, server and belongings. `pickEntrance` weighs the groups by who the visitor is, picks one,
 * and then picks an entrance from it. All chance comes from the dice handed in, so the same dice
 * and visitor lead to the same entrance.
 */
import type { Brand } from '../../backend/data/brands.ts';
import { prescribedPlans } from '../../backend/data/consulting/prescribedPlans.ts';
import { MEERA, MEERAS_LINK_TOKEN, type Person } from '../../backend/data/people.ts';
import { PRODUCTS } from '../../backend/data/products.ts';
import { TASK_IDS } from '../../backend/habits/routines.ts';
import { PUPPET_DOCTOR } from '../../testing/consultations.ts';
import { TOMORROW } from '../slots.ts';
import type { Dice } from './dice.ts';
import { foreignHostOf } from './links.ts';
import type { Belongings } from './preparations.ts';

/** What is pressed, by its text, its spoken label or its test id. */
export type Step = string | RegExp;

/**
 * A trail is an ordered list of presses that starts on the route's screen, so each step has to be
 * there once the step before it is done.
 */
export interface Entrance {
  route: string;
  params?: object;
  /** Leads on from there, to where chance would take too long. */
  trail?: Step[];
}

/**
 * The brand decides which products and plans are offered, and the origin is put before paths to
 * make full addresses. Without a person the groups for customers get no weight.
 */
export interface Visitor extends Belongings {
  brand: Brand;
  /** None for a guest. */
  person?: Person;
  origin: string;
}

/**
 * Routes that are opened without params, for guests too. One that needs params belongs in
 * `openToAll`, where they can be made to fit the visitor.
 */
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
  'SOAskAQuestion',
  'ApplyCouponCode',
  'CheckoutInterstitial',
  'QuestionsInterstitial',
  'ContactSync',
  'GetApp',
  'ForceUpdate',
  'OnboardingScreen',
];

/**
 * Also opened without params, but only for a visitor with a person.
 */
const FOR_CUSTOMERS = [
  'MyProfileEdit',
  'MyProfileAddress',
  'MyProfileOrder',
  'MyProfileWallet',
  'SavedPaymentMethods',
  'WalletRecharge',
  'HabitHome',
  'HabitNavigationStack',
  'TreatmentPlan',
  'UploadImageInterstitial',
  'DAUpdatePatientDetails',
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

const plain = (route: string): Entrance => ({ route });

const BY_UPI = ['section-UPI', 'method-PHONEPE_GOKWIK', 'pay-PHONEPE_GOKWIK', 'Pay'];
/**
 * The empty way ends the trail right after "Place Order", with no way to pay chosen. A code such
 * as CARD becomes the two presses "method-CARD" and "pay-CARD".
 */
const WAYS_TO_PAY = [
  [],
  BY_UPI,
  ...['CASH_ON_DELIVERY', 'CARD', 'NO_COST_EMI', 'NET_BANKING'].map((code) => [`method-${code}`, `pay-${code}`]),
];
/**
 * The order matters: the date is opened and chosen before the time, and the half hour before the
 * slot itself.
 */
const PICK_SLOT = [/^Date: /, TOMORROW.date, /^Time: /, '10:00 AM-10:30 AM', TOMORROW.slot];

function openToAll(dice: Dice, { brand, origin, scheduleToken }: Visitor): Entrance[] {
  // Each pick is thrown while the list is built, even if its entrance isn't taken in the end. One
  // more pick here changes all later throws from the same dice.
  const { urlKey } = dice.pick(PRODUCTS[brand]);
  const plan = dice.pick(prescribedPlans(brand));
  const page = `${origin}/privacy-policy`;
  return [
    ...FOR_ALL.map(plain),
    { route: 'ProductPage', params: { urlKey } },
    { route: 'PDPImageGallery', params: { urlKey } },
    { route: 'FullScreenVideo', params: { video: `${origin}/videos/hair-serum.mp4` } },
    { route: 'ATCInterstitial', params: { products: { [urlKey]: 1 } } },
    { route: 'FormCart', params: { products: { [`${brand}1001`]: 1 } } },
    { route: 'RxCartInterstitial', params: { scheduleToken: plan.scheduleToken } },
    { route: 'SelfAssessmentForm', params: { source: 'form' } },
    { route: 'MiniAssessment', params: { category: 'Hair' } },
    { route: 'SelfAssessmentReport', params: { formId: dice.pick(['sample-kit', 'sample-plain']) } },
    { route: 'FormWebViewInterstitial', params: { action: 'WEB_VIEW', actionData: { url: page } } },
    { route: 'RescheduleAppointmentInterstitial', params: { tokenFromUrl: scheduleToken } },
    { route: 'OrderDetailsInterstitial', params: { url: `/orderdetails/${brand}100245` } },
    { route: 'AuthCheck', params: { target: 'MyProfileOrder' } },
    { route: 'AutoLogin', params: { token: MEERAS_LINK_TOKEN, navigationRouteParams: { appScreen: 'MyProfile' } } },
    { route: 'BaseScreenProcessing', params: { navData: { screen: 'Root' } } },
    {
      route: 'ContactSyncLoader',
      params: { contactList: [{ id: '1', displayName: 'Asha Rao', phoneNumber: '9000000777' }] },
    },
    { route: 'SecondOpinion', params: { screen: dice.pick(['experts', 'chat']) } },
    { route: 'SODoctorRejected', params: { doctorId: PUPPET_DOCTOR } },
    { route: 'SONotifyMe', params: { doctorId: 7005 } },
  ];
}

function openToCustomers({ brand, origin }: Visitor): Entrance[] {
  const details = { url: `${origin}/portal/growth/boosts/routine/details`, method: 'GET' };
  return [
    ...FOR_CUSTOMERS.map(plain),
    { route: 'BoostDetails', params: { config: details } },
    { route: 'AssessmentQuestions', params: { type: 'weekly', taskId: TASK_IDS.questionnaire } },
    { route: 'UploadImageInterstitial', trail: ['uploadImageTile', 'Choose From Gallery', 'Submit'] },
    { route: 'DownloadPrescriptionScreen', params: { fileUrl: origin + prescribedPlans(brand)[0]!.file } },
    { route: 'MyProfile', trail: ['Logout'] },
  ];
}

/** Its pages load and speak. */
function toForeignHost(dice: Dice, { brand, origin }: Visitor): Entrance[] {
  // Only the name "localhost" is replaced, so with an origin under another name these entrances
  // would stay on the app's own host.
  const host = foreignHostOf(origin);
  const url = host + dice.pick(['/habit/steps', '/privacy-policy']);
  return [
    { route: 'WebPage', params: { url, from: dice.pick(['HABIT', 'LUMO', 'DIGITAL_WALLET']) } },
    { route: 'OrderDetailsInterstitial', params: { url } },
    { route: 'DownloadPrescriptionScreen', params: { fileUrl: host + prescribedPlans(brand)[0]!.file } },
    {
      route: 'BoostDetails',
      params: { config: { url: `${host}/portal/growth/boosts/routine/details`, method: 'GET' } },
    },
  ];
}

function toPurchases(dice: Dice, { brand, patientId }: Visitor): Entrance[] {
  // The margin of more than 10 covers the 3 pieces that an order below puts into the cart.
  const inStock = PRODUCTS[brand].filter(({ stock, isDiscontinued }) => stock > 10 && !isDiscontinued);
  // Each brand needs at least one such product without `isRx`, since an empty list picks undefined
  // and taking `urlKey` from that throws.
  const { urlKey } = dice.pick(inStock.filter(({ isRx }) => !isRx));
  // Falls back on the ordinary product, so that a brand without a medicine in stock still gets a
  // valid page.
  const medicine = inStock.find(({ isRx }) => isRx)?.urlKey ?? urlKey;
  // The way to pay is thrown once, and the same order is then listed 7 times among 13 entrances.
  // An order thus comes up in 7 of 13 picks from this group, without a weight of its own.
  const order = {
    route: 'ATCInterstitial',
    params: { products: { [urlKey]: 3 } },
    trail: ['Place Order', ...dice.pick(WAYS_TO_PAY)],
  };
  const consultation = { doctorId: PUPPET_DOCTOR, patientId, formId: 'consult' };
  return [
    ...Array.from({ length: 7 }, () => order),
    { route: 'ProductPage', params: { urlKey }, trail: ['Buy Now', 'oneClickPay'] },
    { route: 'WalletPaymentInterstitial', params: { amount: 500, successScreen: 'WalletPayments' }, trail: BY_UPI },
    { route: 'ProductPage', params: { urlKey: medicine }, trail: ['SwipeThumb', ...PICK_SLOT, 'Book Free Consult'] },
    {
      route: 'CommsHomePage',
      trail: ['Book a consultation', /^(Skin|Nutrition)$/, 'Hindi', 'No, later', ...PICK_SLOT, 'Next'],
    },
    { route: 'SOChoosePatient', params: consultation, trail: ['Selected', 'Submit', /^(Pay|Add) ₹/] },
    { route: 'SOStartConsultation', params: consultation, trail: [/^(Pay|Add) ₹/] },
  ];
}

/** Only she may pay in every way, and has consultations behind her. */
const openToMeera = ({ brand }: Visitor): Entrance[] => [
  ...[
    ['method-CRED', 'pay-CRED'],
    ['section-BNPL', 'method-LAZYPAY', 'pay-LAZYPAY'],
  ].map((way) => ({
    route: 'ATCInterstitial',
    params: { products: { [`${brand}1001`]: 2 } },
    trail: ['Place Order', ...way],
  })),
  { route: 'SecondOpinion', params: { screen: 'chat' }, trail: ['Complete Payment', 'Pay ₹400'] },
  {
    route: 'SOPatientConsultationPaymentSummary',
    params: { consultationId: 8001 },
    trail: ['Enlarge the prescription'],
  },
  { route: 'SOPrescriptionPreview', params: { consultationId: 8002 } },
  { route: 'SOConsultationMenu', params: { consultationId: 8001, source: 'PatientConsultationChat' } },
  { route: 'SOPatientConsultation', params: { consultationId: 8003 } },
  { route: 'RxCartInterstitial', params: { scheduleToken: 'rx-1001' } },
];

/** Where a link or a notification may put a customer. By presses alone few would get far from the home page. */
export function pickEntrance(dice: Dice, visitor: Visitor): Entrance {
  const { person } = visitor;
  // A customer other than Meera has weights of 8 + 7 + 2 + 10 = 27, so purchases come up 10 times
  // in 27; for a guest it is 2 in 11. All groups are built before the weights count, even those
  // with 0, so each builder must cope with a guest. It also means that every visitor uses up the
  // same eight throws here.
  const groups: [weight: number, entrances: Entrance[]][] = [
    [8, openToAll(dice, visitor)],
    [person ? 0 : 1, [plain('Auth')]],
    [person ? 7 : 0, openToCustomers(visitor)],
    [person ? 2 : 0, toForeignHost(dice, visitor)],
    [person ? 10 : 2, toPurchases(dice, visitor)],
    [person === MEERA ? 16 : 0, openToMeera(visitor)],
  ];
  // Two throws: the group by weight, then an entrance with equal chances. A longer list therefore
  // makes its own entrances rarer, but not those of other groups.
  return dice.pick(dice.pick(groups, ([weight]) => weight)[1]);
}
