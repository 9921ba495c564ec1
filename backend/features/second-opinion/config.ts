/*
 * Builds the settings that the app reads from "/so/config", out of the site's brand and the origin
 * of the request. The brand's categories are the common source: `concernsOf` turns them into
 * options, which feed the filters, the category pictures and the ask form. The community's routes
 * check a posted question against the same `askFields`, so what the form offers and what the back
 * end accepts change together.
 */
import type { Sent } from '@/core/shape';
import type { dynamicConfig } from '@/packages/second-opinion/shell/data/config';

import { ok } from '../../answers.ts';
import { type Brand, BRANDS, categoryName } from '../../data/brands.ts';
import type { Feature } from '../../site.ts';

/** The index of the search service that holds a brand's questions. */
export const QUESTION_INDEX: Readonly<Record<Brand, string>> = {
  ZV: 'ZV SO Questions Index',
  RV: 'RV SO Questions Index',
  YL: 'YL SO questions index',
};

/**
 * Several categories may share a picture, as hair and hygiene do. A category without an entry is
 * no error, because `categoryImage` has a fallback.
 */
const CATEGORY_ICONS: Readonly<Record<string, string>> = {
  hair: 'drop',
  nutrition: 'leaf',
  weight: 'leaf',
  skin: 'person',
  pcos: 'calendar',
  sleep: 'eye',
  hygiene: 'drop',
  'oral-care': 'chat',
  'personal-care': 'person',
};

/**
 * 'hair' gives "/images/icons/drop.svg" after the origin, and 'beard', which has no entry, gives
 * "/images/icons/question.svg".
 */
export const categoryImage = (category: string, origin: string): string =>
  `${origin}/images/icons/${CATEGORY_ICONS[category] ?? 'question'}.svg`;

/**
 * The key of a category is the value that travels in filters and posted questions, and its name is
 * just the label. Renaming a key therefore changes what a posted question may hold, and questions
 * stored under the old key no longer match the filter.
 */
export const concernsOf = (brand: Brand) =>
  Object.keys(BRANDS[brand].categories).map((value) => ({ value, label: categoryName(value) }));

/**
 * The names are the keys under which the posting route looks up the values, and it reads `title`,
 * `category` and `questionBody` by name when it stores them, so a rename has to be made there too.
 * The order counts as well: a form with several faults is refused with the message of the first.
 * `as const` keeps each field's exact shape, by which `'options' in field` tells the select from
 * the text fields.
 */
export const askFields = (brand: Brand) =>
  [
    {
      name: 'title',
      type: 'question',
      label: 'Your question',
      placeholder: 'Ask it in one line',
      rules: { required: 'Please write your question' },
    },
    {
      name: 'category',
      type: 'select',
      label: 'Concern',
      placeholder: 'Choose a concern',
      options: concernsOf(brand),
      rules: { required: 'Please choose a concern' },
    },
    {
      name: 'questionBody',
      type: 'textarea',
      label: 'Tell us more',
      placeholder: 'Since when, and what have you tried?',
      rules: { required: 'Please tell the doctor a little more' },
    },
  ] as const;

function configOf(brand: Brand, origin: string) {
  // Goes in front of the filters' options alone. The ask form takes its options straight from
  // `concernsOf`, so a question has to name a real concern.
  const all = { value: '', label: 'All' };
  const concerns = concernsOf(brand);
  // The filters' names, 'category' and 'status', are the query parameters by which the question
  // list is narrowed, and 'answered' is compared there word for word. Changing them here alone
  // would leave the filters without effect or turn them round. Addresses of pictures and
  // animations start with the request's origin, so the app loads them from the host it has just
  // reached. `satisfies` checks the whole against the shape that the app expects, without widening
  // the type.
  return {
    // Yulani's home is a tab, under the app's own top bar.
    showHeader: brand !== 'YL',
    parentAppBaseLink: `${origin}/l`,
    categoryImages: Object.fromEntries(concerns.map(({ value }) => [value, categoryImage(value, origin)])),
    filters: [
      { label: 'Concern', name: 'category', options: [all, ...concerns] },
      {
        label: 'Status',
        name: 'status',
        options: [all, { value: 'answered', label: 'Answered' }, { value: 'open', label: 'Not answered yet' }],
      },
    ],
    forms: { ask: { fields: askFields(brand) } },
    credentials: {
      algoliaAppId: 'stand-in',
      algoliaApiKey: 'stand-in',
      algoliaIndexName: QUESTION_INDEX[brand],
      COMETCHAT_APP_ID: 'stand-in',
      PUSH_NOTIFICATION_PROVIDER: 'stand-in',
    },
    screenConfigs: {
      homeTabs: [
        { key: 'questions', title: 'Questions' },
        { key: 'experts', title: 'Experts' },
        { key: 'chat', title: 'Chats' },
      ],
      searchScreen: { placeholderText: 'Search questions' },
      searchOnQuestionFeed: { enabled: true, placeholderText: 'Search what others have asked' },
      notifyMeScreen: {
        bannerAnimation: `${origin}/lottie-files/hour-glass.json`,
        title: 'This doctor is offline',
        subtitle: 'Leave your details, and we will tell you when they are back.',
        ctaText: 'Notify me',
        ctaAction: {
          label: 'Notify me',
          action: 'REPLACE_NAV',
          actionData: { path: 'SOGenericForm', formId: 'consultNotifyMe', source: 'NotifyMe' },
        },
      },
      // The way back leads to the choice of a patient for the same doctor.
      doctorRejected: {
        cta: {
          label: 'Choose another doctor',
          action: 'APP_NAV',
          actionData: { path: 'SecondOpinion', screen: 'experts' },
        },
      },
      consultation: { showPrescriptionCta: true, showConsultMenu: true },
    },
    profile: { bannerImage: `${origin}/so/images/profile-banner.svg` },
    assets: {
      images: {
        lock: `${origin}/images/icons/lock.svg`,
        thumbsUp: `${origin}/images/icons/thumbs-up.svg`,
        popular: `${origin}/so/images/popular.svg`,
        emptyState: `${origin}/images/magnifier.svg`,
      },
      animations: {
        bookConsultation: `${origin}/lottie-files/book-consultation.json`,
        popular: `${origin}/lottie-files/confetti.json`,
        waitingForDoctorToAcceptBooking: `${origin}/lottie-files/hour-glass.json`,
        doctorReadingYourCase: `${origin}/lottie-files/circular-loader.json`,
        waitingForDoctorsPrescription: `${origin}/lottie-files/hour-glass.json`,
        sessionCompleteTick: `${origin}/lottie-files/arrived.json`,
      },
    },
    choosePatient: {
      selectPatientContainerTitle: 'Patient Details',
      patientIcons: { female: `${origin}/images/people/meera.svg`, male: `${origin}/images/people/arjun.svg` },
    },
    knowledgeList: [
      'Keep the names of your medicines at hand.',
      'The doctor may call you by video. Find a quiet, bright place.',
      'Your prescription follows a few minutes after the session.',
    ],
    endConsultationSuggestions: ['The wait was too long', 'I chose the wrong doctor', 'I booked by mistake'],
    patientRejectedMessage: 'You have withdrawn this consultation.',
  } satisfies Sent<typeof dynamicConfig>;
}

/** What steers the community and the consultations. */
export const config: Feature = ({ pages, brand }) => {
  // Open to guests too, as no login check stands before it. The answer is built anew for each
  // request, because the origin may differ from one to the next while the brand is fixed for the
  // site.
  pages.get('/so/config', (c) => ok(c, configOf(brand, new URL(c.req.url).origin)));
};
