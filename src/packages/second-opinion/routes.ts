import { lazyScreen } from '@/navigation/lazyScreen';
import type { IRoute } from '@/navigation/routeTable';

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
    place: 'both',
    getComponent: lazyScreen(() =>
      import('./shell/home/SecondOpinion').then(({ SecondOpinionScreen }) => SecondOpinionScreen),
    ),
  },
  QUESTION_WITH_ANSWER: {
    name: 'SOQuestion',
    getComponent: lazyScreen(() =>
      import('./question/QuestionWithAnswer').then(({ QuestionWithAnswerScreen }) => QuestionWithAnswerScreen),
    ),
  },
  MY_BOOKMARKS: {
    name: 'SOBookmarks',
    getComponent: lazyScreen(() =>
      import('./questions/own/MyBookmarks').then(({ MyBookmarksScreen }) => MyBookmarksScreen),
    ),
  },
  MY_QUESTIONS: {
    name: 'SOMyQuestions',
    getComponent: lazyScreen(() =>
      import('./questions/own/MyQuestions').then(({ MyQuestionsScreen }) => MyQuestionsScreen),
    ),
  },
  GENERIC_FORM: {
    name: 'SOGenericForm',
    getComponent: lazyScreen(() => import('./ask/GenericForm').then(({ GenericFormScreen }) => GenericFormScreen)),
  },
  ASK_QUESTION: {
    name: 'SOAskAQuestion',
    getComponent: lazyScreen(() => import('./ask/AskQuestion').then(({ AskQuestionScreen }) => AskQuestionScreen)),
  },
  SEARCH_QUESTIONS: {
    name: 'SOSearchQuestions',
    getComponent: lazyScreen(() =>
      import('./ask/search/SearchQuestions').then(({ SearchQuestionsScreen }) => SearchQuestionsScreen),
    ),
  },
  EXPERT_CATEGORY: {
    name: 'SODoctorCategoryList',
    getComponent: lazyScreen(() =>
      import('./experts/ExpertCategory').then(({ ExpertCategoryScreen }) => ExpertCategoryScreen),
    ),
  },
  EXPERT_PROFILE: {
    name: 'SODoctorProfile',
    getComponent: lazyScreen(() =>
      import('./expert-profile/ExpertProfile').then(({ ExpertProfileScreen }) => ExpertProfileScreen),
    ),
  },
  CATEGORY_LANGUAGE_SELECTION: {
    name: 'SoCategoryAndLanguageSelection',
    ...transparentModal(() =>
      import('./preferences/CategoryAndLanguageSelection').then(
        ({ CategoryAndLanguageSelectionScreen }) => CategoryAndLanguageSelectionScreen,
      ),
    ),
  },
  NOTIFY_ME: {
    name: 'SONotifyMe',
    ...transparentModal(() => import('./preferences/NotifyMe').then(({ NotifyMeScreen }) => NotifyMeScreen)),
  },
  CHOOSE_PATIENT: {
    name: 'SOChoosePatient',
    getComponent: lazyScreen(() =>
      import('./booking/patient/ChoosePatient').then(({ ChoosePatientScreen }) => ChoosePatientScreen),
    ),
  },
  START_CONSULTATION: {
    name: 'SOStartConsultation',
    ...transparentModal(() =>
      import('./booking/offer/StartConsultation').then(({ StartConsultationScreen }) => StartConsultationScreen),
    ),
  },
  NEW_CONSULTATION: {
    name: 'SONewConsultation',
    getComponent: lazyScreen(() =>
      import('./booking/NewConsultation').then(({ NewConsultationScreen }) => NewConsultationScreen),
    ),
    otherOptions: { gestureEnabled: false },
  },
  CONSULTATION: {
    name: 'SOPatientConsultation',
    getComponent: lazyScreen(() =>
      import('./consultation/Consultation').then(({ ConsultationScreen }) => ConsultationScreen),
    ),
  },
  CONSULTATION_DOCTOR_REJECTED: {
    name: 'SODoctorRejected',
    getComponent: lazyScreen(() =>
      import('./consultation/states/ConsultationDoctorRejected').then(
        ({ DoctorRejectedScreen }) => DoctorRejectedScreen,
      ),
    ),
  },
  CONSULTATION_MENU: {
    name: 'SOConsultationMenu',
    ...transparentModal(() =>
      import('./menu/ConsultationMenu').then(({ ConsultationMenuScreen }) => ConsultationMenuScreen),
    ),
  },
  CONSULTATION_VIDEO_CALL: {
    name: 'SOPatientVideoCall',
    getComponent: lazyScreen(() =>
      import('./call/ConsultationVideoCall').then(({ ConsultationVideoCallScreen }) => ConsultationVideoCallScreen),
    ),
    otherOptions: { gestureEnabled: false },
  },
  CONSULTATION_PAYMENT_SUMMARY: {
    name: 'SOPatientConsultationPaymentSummary',
    getComponent: lazyScreen(() =>
      import('./summary/ConsultationPaymentSummary').then(
        ({ ConsultationPaymentSummaryScreen }) => ConsultationPaymentSummaryScreen,
      ),
    ),
  },
  PRESCRIPTION_PREVIEW: {
    name: 'SOPrescriptionPreview',
    getComponent: lazyScreen(() =>
      import('./summary/PrescriptionPreview').then(({ PrescriptionPreviewScreen }) => PrescriptionPreviewScreen),
    ),
  },
} satisfies Record<string, IRoute>;

export const routes: readonly IRoute[] = Object.values<IRoute>(SCREENS).map((route) => ({
  ...route,
  otherOptions: { ...route.otherOptions, headerShown: false },
}));
