/*
 * Lays out the chat questionnaires, each a function that turns the context into an ordered list of
 * steps and closes with an `ending` step. The lists are worked out from the form as it stands, so
 * a given category, an answer or a booked appointment can add, drop or reword steps. The steps
 * come from the builders in chatSteps.ts and the category's questions from questions.ts.
 * `CHAT_FORMS` is where a form is looked up by its source.
 */
import { EARLIER_DOCTOR } from '../consulting/doctors.ts';
import { PRODUCTS } from '../products.ts';
import {
  aboutAppointment,
  categoryCards,
  type ChatContext,
  type ChatForm,
  choice,
  date,
  ending,
  HEIGHT,
  LANGUAGE,
  photos,
  slot,
  step,
  typed,
} from './chatSteps.ts';
import { type Question, QUESTIONS } from './questions.ts';

/** What the self-assessment asks in every category, after the category's own three. */
export const GENERAL_QUESTIONS = {
  severity: { key: 'severity', title: 'How much does it bother you?', options: ['A little', 'Quite a bit', 'A lot'] },
  medicines: { key: 'medicines', title: 'Do you take any medicines?', options: ['Yes', 'No'] },
  tried: {
    key: 'tried',
    title: 'What have you tried so far?',
    options: ['Home remedies', 'Products', 'A doctor’s advice', 'All of the above', 'None of the above'],
  },
} satisfies Record<string, Question>;

/**
 * Matched by place to the options of a category's first question, which has three everywhere. A
 * fourth option would need a fourth icon, or its address would end in "undefined.svg".
 */
const ICONS = ['drop', 'leaf', 'tips'];

/**
 * The concern's options are rebuilt to carry icons. They replace the ones `choice` makes, because
 * it spreads the caller's fields last.
 */
function categoryQuestions({ form, origin }: ChatContext) {
  // A category without questions of its own falls back to those for hair, so the destructuring
  // below can't fail.
  const [concern, second, third] = QUESTIONS[form.category] ?? QUESTIONS.hair!;
  // Ids count from 1 while places count from 0: for hair, 'Hair fall' at place 0 becomes option 1
  // with the 'drop' icon.
  const options = concern.options.map((text, place) => ({
    option: place + 1,
    text,
    icon: `${origin}/images/icons/${ICONS[place]}.svg`,
  }));
  return [
    choice(concern, { uiType: 'ROUNDED', options }),
    choice(second, { uiType: 'TIMELINE_RECTANGULAR' }),
    choice(third, { uiType: 'LIST' }),
  ];
}

/**
 * The category cards are left out when the category came with the form. Otherwise they stand
 * before the category's questions, which depend on that choice. Name, age and height share the
 * question "user" and are told apart by options 1, 2 and 3.
 */
const selfAssessment: ChatForm = (context) => [
  step('name', ['Hi, I am <b>Dr. Ananya Rao</b>. A few questions, and your report is ready.', 'What is your name?'], {
    question: 'user',
    ...typed('text', 1),
  }),
  step('age', ['How old are you?'], { question: 'user', ...typed('number', 2) }),
  ...(context.form.isCategoryGiven ? [] : [categoryCards(context, ['What would you like help with today?'])]),
  ...categoryQuestions(context),
  choice(GENERAL_QUESTIONS.severity, { uiType: 'RECTANGULAR' }),
  choice(GENERAL_QUESTIONS.medicines),
  choice(GENERAL_QUESTIONS.tried, { input: 'checkbox', uiType: 'LIST' }),
  date('last_check_up', 'When was your last check-up?'),
  photos('photos', ['Please add a photo or two. Only your doctor sees them.']),
  HEIGHT,
  ending('Thank you! I am preparing your report.'),
];

/** Supplements need no call: the doctor has a standing prescription for them. */
function standingPrescription({ brand, origin, form: { category } }: ChatContext) {
  // Every brand that offers nutrition needs a product in it; without one, reading `urlKey` below
  // throws.
  const product = PRODUCTS[brand].find((it) => it.category === category)!;
  const shop = { action: 'APP_NAV', appNavigationData: { path: 'Shop', category } };
  // Only the second option has a link, out to the shop. The first has none, and the consultation's
  // list goes on with the language.
  return step('prescription', ['You can start on this right away. Would you still like to talk?'], {
    input: 'radio',
    uiType: 'LIST',
    options: [
      { option: 1, text: 'Yes, book a consultation' },
      { option: 2, text: 'No, take me to the shop', isNavigation: true, link: shop },
    ],
    isPrescription: true,
    prescriptionDetails: {
      image: `${origin}/images/people/${EARLIER_DOCTOR.id}.svg`,
      prescriptionText: 'A <b>prescription</b> by',
      doctorName: EARLIER_DOCTOR.name,
      doctorCredentials: EARLIER_DOCTOR.qualification,
      doctorSubText: '14 years of experience',
      diagnosisText: 'Diagnosis',
      diagnosis: 'Gaps in everyday nutrition',
    },
    cta: { text: 'View Treatment', link: { action: 'OPEN_PDP', appNavigationData: { productKey: product.urlKey } } },
  });
}

/**
 * `consultation` compares the answer with 1, so the option that asks for a call now has to stay
 * first.
 */
const INSTANT = {
  key: 'book_slot_ia',
  title: 'Would you like to talk to a doctor right now?',
  options: ['Yes, call me now', 'No, later'],
};

/**
 * The steps shrink or grow with the form: nutrition adds the prescription, and an immediate
 * appointment removes the choice of a slot.
 */
const consultation: ChatForm = (context) => {
  const { category, appointment, answers, ownerId } = context.form;
  // True once the customer has asked for a call now. It matters only while no immediate
  // appointment exists, since the slot step is dropped otherwise: answer 1 without such an
  // appointment gives the "on calls" wording, while answer 2 or no answer gives 'When suits you?'.
  const nobodyIsFree = answers.book_slot_ia?.[0] === 1;
  const slotStep = slot(nobodyIsFree ? 'All our doctors are on calls. When shall we call you?' : 'When suits you?');
  return [
    // The app knows no guest's name.
    categoryCards(context, [
      `Hi${ownerId ? ' ++name++' : ''}, your consultation is free.`,
      'What would you like to talk about?',
    ]),
    ...(category === 'nutrition' ? [standingPrescription(context)] : []),
    LANGUAGE,
    choice(INSTANT),
    ...(appointment?.immediate ? [] : [slotStep]),
    photos('photos', ['You are booked! Photos help your doctor prepare.'], aboutAppointment(appointment)),
    ending('Thank you. Now a few details for your doctor.'),
  ];
};

/**
 * Age and weight name no question, so `step` uses their keys. Weight's option 3 therefore doesn't
 * collide with height's option 3, which belongs to "user".
 */
const patientDetails: ChatForm = () => [
  step('name', ['What is the patient’s full name?'], { question: 'user', ...typed('text', 1) }),
  step('age', ['How old is the patient?'], typed('number', 2)),
  step('weight', ['What is the patient’s weight, in kg?'], typed('number', 3)),
  { ...HEIGHT, messages: ['How tall is the patient?'] },
  date('last_check_up', 'When was the last check-up?'),
  ending('That is all. Your doctor has your details.'),
];

/**
 * Wraps an event's name in the action that the app runs to report it. formConfig.ts uses it too.
 */
export const event = (eventName: string) => ({ action: 'TRIGGER_EVENTS', actionData: { eventName, eventData: {} } });

/**
 * Asks the sleep concern whatever category the form has, and its steps are the same for every
 * customer.
 */
const sleep: ChatForm = ({ form }) => {
  const reported = { actions: [event('Sleep Form Answered')], analyticEvent: true };
  // Shared by both photo steps, whose question is "image_upload" in each case; only their keys
  // keep the two sets of pictures apart.
  const photoStep = {
    ...reported,
    ...aboutAppointment(form.appointment),
    buttonText: 'Send photos',
    analyticEvents: { onLoad: [event('Sleep Form Photos Viewed')] },
  };
  return [
    choice(QUESTIONS.sleep![0], { ...reported, input: 'checkbox', uiType: 'LIST', buttonText: 'Continue' }),
    { ...HEIGHT, ...reported, buttonText: 'Save height' },
    slot('When shall our sleep expert call you?', { ...reported, buttonText: 'Book this slot' }),
    photos('pillow_photos', ['Please add a photo of your pillow.'], photoStep),
    photos('medicine_photos', ['And one of any medicines that you take at night.'], photoStep),
    ending('Thank you. Sleep well tonight!', {
      actionsOnComplete: [
        event('Sleep Form Completed'),
        { action: 'RESET_NAV_STACK', actionData: { path: 'Root', screen: 'Home' } },
      ],
    }),
  ];
};

/** By their `source`. */
export const CHAT_FORMS: Readonly<Record<string, ChatForm>> = {
  form: selfAssessment,
  dav2: consultation,
  updateprofile: patientDetails,
  sleep,
};
