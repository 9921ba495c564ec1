import { CARE_BUILDERS, growthProperties, habitProperties } from '.';
import type { PropertyBuilder } from '../types';

const repeatCustomer = { user: { repeatUser: true, email: 'a@example.com', phoneNumber: '9000000000' } };
const card = { page: 'Home', category: 'hair', code: 'oil', points: 5 };
const diagnosis = { cta: null, type: 'INFO', patientName: 'Asha' };

describe('what the reports get of', () => {
  test.each([
    [
      'a consult card that opens no page',
      CARE_BUILDERS.CONSULT_CLICKED({ Entrypoint: 'Home', urlKey: '' }, {}),
      { Entrypoint: 'Home' },
    ],
    [
      'a form opened from nowhere in particular',
      CARE_BUILDERS.COMMS_FORM_CLICKED({ disabled: false }, repeatCustomer),
      { Customer: true, 'State Viewed': '', disabled: false },
    ],
    [
      'a card of the consultation home',
      CARE_BUILDERS.COMMS_EDIT_APPT_ACTION_CLICKED(
        { type: 'FUTURE', appointmentReference: 'A1', source: null, action: 'Cancel' },
        {},
      ),
      {
        'User Consult State': 'FUTURE',
        'Appointment State': '',
        Category: '',
        'Appointment ID': 'A1',
        'Image Uploaded': false,
        'Basic Info Submitted': false,
        Source: null,
        Type: '',
        Mode: '',
        action: 'Cancel',
      },
    ],
    [
      'a photo sent in the intake chat',
      CARE_BUILDERS.COMMS_DA_IMAGE_UPLOAD_SUCCESS(
        {},
        {
          commsDaCategory: { category: 'skin' },
          commsDaInstantSelected: { iaSelected: 'Yes' },
          commsDaAppointment: { appointmentId: 'A1', slot: '10:00', phone: '9000000000', scheduleToken: 'x' },
        },
      ),
      {
        'Appointment Id': 'A1',
        Category: 'skin',
        Language: '',
        Date: '',
        'Slot Selected': '10:00',
        'IA Booked': 'Yes',
        'Phone Number': '9000000000',
        formType: '',
      },
    ],
    [
      'a mini assessment whose page has a category of its own',
      CARE_BUILDERS.MINI_ASSESSMENT_COMPLETE(
        { formCategory: 'hair', category: 'Hair fall', eventData: { Category: 'beard', page: 'Onboarding' } },
        {},
      ),
      {
        Category: 'beard',
        Score: 0,
        'Redirection PDP': '',
        'Diagnosis category': 'Hair fall',
        'Diagnosis concern': '',
        'Diagnosis severity': '',
        'Diagnosis stage': '',
        from: '',
        page: 'Onboarding',
      },
    ],
    [
      'a report',
      CARE_BUILDERS.SA_REPORT_SEEN(
        {},
        {
          ...repeatCustomer,
          reportdata: {
            rxCategory: 'is_hc',
            products: ['serum', 'tablets'],
            scoreCard: { score: 62 },
            diagnosisCard: { diagnosisData: { category: null, stage: ['2', '3'], severity: [] } },
            pageData: {
              widgetData: { TREATMENT_RECOMMENDATIONS: { pricingBeforeDiscount: { amount: '₹1,499' } } },
            },
          },
        },
      ),
      {
        Category: 'is_hc',
        'Phone number': '9000000000',
        'Overall Score': 62,
        Products: 'serum,tablets',
        Condition: '',
        Diagnosis: '',
        'Provisional diagnosis category': '',
        'Provisional diagnosis stage': '2,3',
        'Provisional diagnosis concern': '',
        'Provisional diagnosis severity': '',
        'Image Available': false,
        'Pricing Before Discount': 1499,
        'Pricing After Discount': 0,
      },
    ],
    [
      'an appointment card of the treatment plan',
      CARE_BUILDERS.FORM_PLAN_APPOINTMENT_CARD_SHOWN({ category: 'is_sh' }, {}),
      { Type: '', Reason: '', 'IA Available': false, Category: 'performance' },
    ],
    [
      'a diagnosis card with more than the reports know',
      CARE_BUILDERS.DIAGNOSIS_CARD_VIEWED(diagnosis, {}),
      { Page: 'Home', CTA: '', 'Bottom Sheet Type': 'INFO' },
    ],
    [
      'a rating',
      CARE_BUILDERS.APP_RATING_SUBMITTED({ rating: 4 }, repeatCustomer),
      { Rating: 4, 'User Type': 'Existing User' },
    ],
    ['a rating without stars', CARE_BUILDERS.APP_RATING_SUBMITTED({}, {}), { Rating: '', 'User Type': 'New User' }],
    [
      'allowed contacts',
      CARE_BUILDERS.TRUST_CARD_SYNC({ source: 'Home', action: 'authorized' }, {}),
      { action: 'allowed', source: 'Home' },
    ],
    [
      'refused contacts',
      CARE_BUILDERS.TRUST_CARD_SYNC({ action: 'never_ask_again' }, {}),
      { action: 'never_ask_again' },
    ],
    [
      'a product added from the recommendations',
      CARE_BUILDERS.PERZ_CAROUSEL_ATC({ productIds: ['serum'], atcProduct: { urlKey: 'serum' } }, {}),
      {
        Page: 'Home',
        Diagnosis: '',
        'Product ids': ['serum'],
        'ATC product': 'serum',
        'List Price': '',
        Source: '',
      },
    ],
    [
      'a reward for cards',
      CARE_BUILDERS.TWID_METHOD_SELECTED(
        { title: 'Bank', applicableOnPaymentMethod: 'card', additionalPaymentData: { split_amount: 40 } },
        {},
      ),
      { 'Reward Type': 'Card', 'Reward Partner': 'Bank', 'Reward Amount': 40 },
    ],
    [
      "an address of the checkout partner's",
      CARE_BUILDERS.ADDRESS_SELECTED(
        { source: 'Gokwik Bottom Sheet', address: { index: 2, city: 'Pune' } },
        { gokwikAddressesAvailable: true, gokwikAddressesCount: 3 },
      ),
      {
        'Gokwik Address available': true,
        'Count of Gokwik Addresses': 3,
        'Gokwik Address Used': true,
        'Gokwik Email Exists': false,
        Source: 'Gokwik Bottom Sheet',
        'Address Rank': 3,
        state: '',
        city: 'Pune',
        pincode: '',
      },
    ],
    [
      'a deleted account',
      CARE_BUILDERS.DELETION_CONFIRM({ Message: '', email: 'typed@example.com' }, repeatCustomer),
      { Message: '', email: 'a@example.com', phoneNumber: '9000000000' },
    ],
    ['a habit', habitProperties(card, {}), { category: 'hair', tracker: 'oil' }],
    ['a growth card', growthProperties(card, {}), { page: 'Home' }],
  ])('%s', (_, sent, expected) => expect(sent).toStrictEqual(expected));
});

test.each([
  ['one that needs a prescription', { isRx: true }, false, ['RX', true]],
  ['one that has its prescription', { isRx: true }, true, ['RX', false]],
  ['one without', undefined, false, ['OTC', false]],
])('the order summary of a product: %s', (_, product, isPrescriptionAvailable, [cartType, hasAppointment]) => {
  const order = { isPrescriptionAvailable, amountSummary: [{ id: 'WALLET_AMOUNT', value: '-₹1,250' }] };
  expect(CARE_BUILDERS.ORDER_SUMMARY_VIEWED(order, { product_pdp: product })).toMatchObject({
    'Product ID': 0,
    'Cart Type': cartType,
    'Appointment Card': hasAppointment,
    'ZV wallet amount': -1250,
    Subtotal: 0,
  });
});

test('no builder fails for want of data', () => {
  const emptied = {
    address: null,
    additionalPaymentData: null,
    amountSummary: null,
    atcProduct: null,
    eventData: null,
  };
  const context = {
    user: null,
    commsDaAppointment: null,
    commsDaCategory: undefined,
    product_pdp: null,
    reportdata: 'none',
  };
  for (const build of Object.values<PropertyBuilder<never>>(CARE_BUILDERS)) {
    expect(build({} as never, {})).toEqual(expect.any(Object));
    expect(build(emptied as never, context)).toEqual(expect.any(Object));
  }
});
