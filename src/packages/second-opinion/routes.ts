import { type Sent, oneOf, text } from '@/core/shape';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { IRoute } from '@/navigation/routeTable';

type IBookingParams = Sent<typeof import('./booking/bookingParams').bookingParams>;

declare module '@/core/navigation/routeParams' {
  interface IRouteParams {
    SecondOpinion: Sent<typeof import('./shell/home/SecondOpinion').homeParams> &
      Sent<typeof import('./experts/useExperts').expertsParams>;
    SOQuestion: Sent<typeof import('./question/QuestionWithAnswer').questionParams> & { source?: string };
    SOBookmarks: undefined;
    SOMyQuestions: undefined;
    SOGenericForm: Sent<typeof import('./ask/useGenericForm').formParams>;
    SOAskAQuestion: undefined;
    SOSearchQuestions: Sent<typeof import('./ask/search/SearchQuestions').searchParams>;
    SODoctorCategoryList: Sent<typeof import('./experts/useExperts').expertsParams>;
    SODoctorProfile: Sent<typeof import('./expert-profile/ExpertProfile').profileParams> & { id?: string | number };
    SoCategoryAndLanguageSelection: Sent<typeof import('./preferences/useCategoryAndLanguageSelection').start>;
    SONotifyMe: Readonly<Record<string, unknown>>;
    SOChoosePatient: IBookingParams;
    SOStartConsultation: IBookingParams;
    SONewConsultation: IBookingParams;
    SOPatientConsultation: Sent<typeof import('./consultation/Consultation').routeParams>;
    SODoctorRejected: Sent<typeof import('./consultation/states/ConsultationDoctorRejected').routeParams>;
    SOConsultationMenu: Sent<typeof import('./menu/ConsultationMenu').routeParams>;
    SOPatientVideoCall: Sent<typeof import('./call/ConsultationVideoCall').routeParams> & { groupId?: string };
    SOPatientConsultationPaymentSummary: Sent<typeof import('./summary/ConsultationPaymentSummary').routeParams>;
    SOPrescriptionPreview: Sent<typeof import('./summary/PrescriptionPreview').routeParams>;
  }
}

/** A link asks for an expert. What it costs is the back end's word. */
const BOOKING = { doctorId: text, patientId: text, source: text, formId: text };

/** A screen through which the one below shows. */
const transparentModal = (load: Parameters<typeof lazyScreen>[0]) =>
  ({
    getComponent: lazyScreen(load, { isTransparent: true }),
    otherOptions: { presentation: 'transparentModal', animation: 'fade' },
  }) as const;

/** Each wraps its view in `AppLayoutLocal`, which draws the header. */
export const SCREENS = {
  SECOND_OPINION: {
    name: 'SecondOpinion',
    links: { screen: text, category: text },
    place: 'both',
    getComponent: lazyScreen(() =>
      import('./shell/home/SecondOpinion').then(({ SecondOpinionScreen }) => SecondOpinionScreen),
    ),
  },
  QUESTION_WITH_ANSWER: {
    name: 'SOQuestion',
    links: { id: text, source: text },
    identity: ['id'],
    getComponent: lazyScreen(() =>
      import('./question/QuestionWithAnswer').then(({ QuestionWithAnswerScreen }) => QuestionWithAnswerScreen),
    ),
  },
  MY_BOOKMARKS: {
    name: 'SOBookmarks',
    links: {},
    getComponent: lazyScreen(() =>
      import('./questions/own/MyBookmarks').then(({ MyBookmarksScreen }) => MyBookmarksScreen),
    ),
  },
  MY_QUESTIONS: {
    name: 'SOMyQuestions',
    links: {},
    getComponent: lazyScreen(() =>
      import('./questions/own/MyQuestions').then(({ MyQuestionsScreen }) => MyQuestionsScreen),
    ),
  },
  GENERIC_FORM: {
    name: 'SOGenericForm',
    links: { formId: text, source: text },
    identity: ['formId'],
    getComponent: lazyScreen(() => import('./ask/GenericForm').then(({ GenericFormScreen }) => GenericFormScreen)),
  },
  ASK_QUESTION: {
    name: 'SOAskAQuestion',
    links: {},
    getComponent: lazyScreen(() => import('./ask/AskQuestion').then(({ AskQuestionScreen }) => AskQuestionScreen)),
  },
  SEARCH_QUESTIONS: {
    name: 'SOSearchQuestions',
    links: { source: text },
    getComponent: lazyScreen(() =>
      import('./ask/search/SearchQuestions').then(({ SearchQuestionsScreen }) => SearchQuestionsScreen),
    ),
  },
  EXPERT_CATEGORY: {
    name: 'SODoctorCategoryList',
    links: { category: text },
    getComponent: lazyScreen(() =>
      import('./experts/ExpertCategory').then(({ ExpertCategoryScreen }) => ExpertCategoryScreen),
    ),
  },
  EXPERT_PROFILE: {
    name: 'SODoctorProfile',
    links: { doctorId: text },
    identity: ['doctorId'],
    getComponent: lazyScreen(() =>
      import('./expert-profile/ExpertProfile').then(({ ExpertProfileScreen }) => ExpertProfileScreen),
    ),
  },
  CATEGORY_LANGUAGE_SELECTION: {
    name: 'SoCategoryAndLanguageSelection',
    links: { ...BOOKING, category: text, language: text, role: text, step: oneOf(['Category', 'Language']) },
    ...transparentModal(() =>
      import('./preferences/CategoryAndLanguageSelection').then(
        ({ CategoryAndLanguageSelectionScreen }) => CategoryAndLanguageSelectionScreen,
      ),
    ),
  },
  NOTIFY_ME: {
    name: 'SONotifyMe',
    links: {},
    ...transparentModal(() => import('./preferences/NotifyMe').then(({ NotifyMeScreen }) => NotifyMeScreen)),
  },
  CHOOSE_PATIENT: {
    name: 'SOChoosePatient',
    links: BOOKING,
    needsLogin: true,
    getComponent: lazyScreen(() =>
      import('./booking/patient/ChoosePatient').then(({ ChoosePatientScreen }) => ChoosePatientScreen),
    ),
  },
  START_CONSULTATION: {
    name: 'SOStartConsultation',
    links: BOOKING,
    ...transparentModal(() =>
      import('./booking/offer/StartConsultation').then(({ StartConsultationScreen }) => StartConsultationScreen),
    ),
  },
  NEW_CONSULTATION: {
    name: 'SONewConsultation',
    links: (fields, readLink) => readLink('SOStartConsultation', fields),
    getComponent: lazyScreen(() =>
      import('./booking/NewConsultation').then(({ NewConsultationScreen }) => NewConsultationScreen),
    ),
    otherOptions: { gestureEnabled: false },
  },
  CONSULTATION: {
    name: 'SOPatientConsultation',
    links: { consultationId: text, source: text },
    getComponent: lazyScreen(() =>
      import('./consultation/Consultation').then(({ ConsultationScreen }) => ConsultationScreen),
    ),
  },
  CONSULTATION_DOCTOR_REJECTED: {
    name: 'SODoctorRejected',
    links: 'closed',
    getComponent: lazyScreen(() =>
      import('./consultation/states/ConsultationDoctorRejected').then(
        ({ DoctorRejectedScreen }) => DoctorRejectedScreen,
      ),
    ),
  },
  CONSULTATION_MENU: {
    name: 'SOConsultationMenu',
    links: 'closed',
    ...transparentModal(() =>
      import('./menu/ConsultationMenu').then(({ ConsultationMenuScreen }) => ConsultationMenuScreen),
    ),
  },
  CONSULTATION_VIDEO_CALL: {
    name: 'SOPatientVideoCall',
    links: 'closed',
    getComponent: lazyScreen(() =>
      import('./call/ConsultationVideoCall').then(({ ConsultationVideoCallScreen }) => ConsultationVideoCallScreen),
    ),
    otherOptions: { gestureEnabled: false },
  },
  CONSULTATION_PAYMENT_SUMMARY: {
    name: 'SOPatientConsultationPaymentSummary',
    links: { consultationId: text },
    getComponent: lazyScreen(() =>
      import('./summary/ConsultationPaymentSummary').then(
        ({ ConsultationPaymentSummaryScreen }) => ConsultationPaymentSummaryScreen,
      ),
    ),
  },
  PRESCRIPTION_PREVIEW: {
    name: 'SOPrescriptionPreview',
    links: { consultationId: text },
    getComponent: lazyScreen(() =>
      import('./summary/PrescriptionPreview').then(({ PrescriptionPreviewScreen }) => PrescriptionPreviewScreen),
    ),
  },
} satisfies Record<string, IRoute>;

export const routes: readonly IRoute[] = Object.values<IRoute>(SCREENS).map((route) => ({
  ...route,
  otherOptions: { ...route.otherOptions, headerShown: false },
}));
