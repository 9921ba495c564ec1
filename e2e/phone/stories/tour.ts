import { ok } from 'node:assert/strict';

import type { Brand } from '../../../backend/data/brands.ts';
import { prescribedPlans } from '../../../backend/data/consulting/prescribedPlans.ts';
import { MEERA, MEERAS_LINK_TOKEN } from '../../../backend/data/people.ts';
import { PRODUCTS } from '../../../backend/data/products.ts';
import { MEERAS_PATIENTS } from '../../../backend/features/second-opinion/booking/patientRecords.ts';
import { TASK_IDS } from '../../../backend/habits/routines.ts';
import { PUPPET_DOCTOR } from '../../../testing/consultations.ts';
import type { PhoneCustomer } from '../customer.ts';
import { story } from '../story.ts';
import { isField } from '../view.ts';

const ORIGIN = 'http://localhost:4010';

const CONSULTATION = { doctorId: PUPPET_DOCTOR, patientId: MEERAS_PATIENTS[0].id, fixedPrice: 99, source: 'experts' };

/** What screens want that can't be opened by their name alone. */
const paramsIn = (brand: Brand): Record<string, object> => ({
  ProductPage: { urlKey: PRODUCTS[brand][0]!.urlKey },
  PDPImageGallery: { urlKey: PRODUCTS[brand][0]!.urlKey },
  ImageSlideShow: { urlKey: PRODUCTS[brand][0]!.urlKey, images: [`${ORIGIN}/images/products/onion-shampoo.svg`] },
  FullScreenVideo: { video: `${ORIGIN}/videos/hair-serum.mp4` },
  ATCInterstitial: { products: { [PRODUCTS[brand][0]!.urlKey]: 1 } },
  FormCart: { products: { [`${brand}1001`]: 1 } },
  RxCartInterstitial: { scheduleToken: 'rx-1001' },
  WalletPaymentInterstitial: { amount: 500, successScreen: 'WalletPayments' },
  OrderDetailsInterstitial: { url: `/orderdetails/${brand}100245` },
  WebPage: { url: '/habit/steps', from: 'HABIT' },
  FormWebViewInterstitial: { action: 'WEB_VIEW', actionData: { url: `${ORIGIN}/privacy-policy` } },
  SelfAssessmentForm: { source: 'form' },
  SelfAssessmentReport: { formId: 'sample-kit' },
  UnifiedForm: { source: 'dav2', formType: 'night', entrypoint: 'Home' },
  MiniAssessment: { category: 'Nutrition' },
  AssessmentQuestions: { type: 'weekly', taskId: TASK_IDS.questionnaire },
  DownloadPrescriptionScreen: { fileUrl: ORIGIN + prescribedPlans(brand)[0]!.file },
  BoostDetails: { config: { url: `${ORIGIN}/portal/growth/boosts/routine/details`, method: 'GET' } },
  AuthCheck: { target: 'MyProfileOrder' },
  AutoLogin: { token: MEERAS_LINK_TOKEN, navigationRouteParams: { appScreen: 'MyProfile' } },
  BaseScreenProcessing: { navData: { screen: 'Root' } },
  ContactSyncLoader: { contactList: [{ id: '1', displayName: 'Asha Rao', phoneNumber: '9000000777' }] },
  SecondOpinion: { screen: 'experts' },
  SOQuestion: { questionId: 1 },
  SODoctorProfile: { doctorId: 7001 },
  SOStartConsultation: CONSULTATION,
  SONewConsultation: CONSULTATION,
  SOPatientConsultation: { consultationId: 8003 },
  SOPatientConsultationPaymentSummary: { consultationId: 8001 },
  SOConsultationMenu: { consultationId: 8001, source: 'PatientConsultationChat' },
  SOPrescriptionPreview: { consultationId: 8002 },
  SODoctorRejected: { doctorId: 7005 },
  SONotifyMe: { doctorId: 7005 },
});

/** Only the home page stays, and asks whether to leave the app. */
async function leave({ phone, pressBack }: PhoneCustomer): Promise<void> {
  if (phone.device.platform !== 'android' || (await pressBack()) || phone.bridge!.currentRoute() === 'Home') return;
  phone.report('The back key does nothing here');
}

async function tour(customer: PhoneCustomer, brand: Brand): Promise<void> {
  const { goTo, logIn, phone, pressBack, see, tap } = customer;
  const params = paramsIn(brand);
  await logIn(MEERA.phoneNumber);
  // What goes well with a product has no screen of its own.
  await goTo('ProductPage', params.ProductPage);
  await tap('addToCartCta');
  await see(/^Go to Cart/);
  await phone.clock.pass(1500);
  phone.inspect();
  ok(await pressBack(), 'The sheet stays');
  for (const route of phone.bridge!.servedRoutes()) {
    if (phone.bridge!.currentRoute() !== 'Home') await goTo('Home');
    await goTo(route, params[route]);
    await phone.clock.pass(1500);
    phone.inspect();
    for (const field of phone.controls.shown().filter(isField)) {
      phone.controls.focus(field);
      await phone.clock.pass(500);
      phone.inspect();
    }
    await leave(customer);
  }
}

/** It keeps its customer for some seconds, which has a story of its own. */
const BOOKING = 'SONewConsultation';

/** It holds whoever has just paid until the back end has said where to go on. */
const PAID = 'OrderProcessing';

/** Screens that wait can be left too. */
async function tourOnBadLine({ goTo, logIn, phone }: PhoneCustomer): Promise<void> {
  const { faults } = phone.backend;
  const params = paramsIn('ZV');
  await logIn(MEERA.phoneNumber);
  for (const route of phone.bridge!.servedRoutes().filter((name) => name !== BOOKING && name !== PAID)) {
    await goTo('Home');
    await phone.clock.pass(100);
    // Longer than the app may hold anybody, and shorter than it waits for an answer.
    faults.set({ path: '/*', kind: 'slow', delay: 9500 });
    // Home gives these up earlier, and notes it in the log.
    faults.set({ path: '/portal/page/lazy', kind: 'empty' });
    await goTo(route, params[route]);
    await phone.clock.pass(9000);
    phone.inspect();
    faults.clear();
  }
}

/** The kit that shows it leaves the error of a failed download uncaught. */
const PRESCRIPTION = 'DownloadPrescriptionScreen';

/** What can't be loaded can be left, or tried again. */
async function tourWithoutNetwork(customer: PhoneCustomer): Promise<void> {
  const { goTo, logIn, phone, see } = customer;
  const params = paramsIn('YL');
  await logIn(MEERA.phoneNumber);
  // Its screens have a frame of their own, which comes first.
  await goTo('SecondOpinion', params.SecondOpinion);
  await see('Consult Now');
  for (const route of phone.bridge!.servedRoutes().filter((name) => name !== BOOKING && name !== PRESCRIPTION)) {
    await goTo('Home');
    await phone.clock.pass(500);
    phone.device.isOffline = true;
    await goTo(route, params[route]);
    // Home gives up after three seconds, and its failure page then loads an italic face.
    await phone.clock.pass(3500);
    phone.inspect();
    await leave(customer);
    phone.device.isOffline = false;
  }
}

story('a tour of every screen', (customer) => tour(customer, 'ZV'));
// They differ in fonts, colours and products, which are the same on both platforms.
story('a tour of every screen of Ravelle, on an older phone', (customer) => tour(customer, 'RV'), {
  brand: 'RV',
  platforms: ['android'],
  apiLevel: 32,
});
story('a tour of every screen of Yulani', (customer) => tour(customer, 'YL'), { brand: 'YL', platforms: ['ios'] });
story('a tour of every screen on a bad line', tourOnBadLine, { platforms: ['ios'] });
story('a tour of every screen without a network', tourWithoutNetwork, { brand: 'YL', platforms: ['android'] });
