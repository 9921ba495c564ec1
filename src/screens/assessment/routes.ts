import { type Sent, text, toggle } from '@/core/shape';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { IRoute } from '@/navigation/routeTable';

type IChatParams = Sent<typeof import('./chats/params').chatParams>;

declare module '@/core/navigation/routeParams' {
  interface IRouteParams {
    FormChat: IChatParams;
    DAChat: IChatParams;
    DAUpdatePatientDetails: undefined;
    UnifiedForm: IChatParams;
    SelfAssessmentForm: IChatParams;
    SelfAssessmentHome: Sent<typeof import('./home/SelfAssessmentHome').homeParams>;
    MiniAssessment: Sent<typeof import('./mini/miniAssessmentParams').params>;
    UploadImages: Sent<typeof import('./photos/UploadImages').pageChoice> &
      Sent<typeof import('@/shared/assessment/useUploadImages').uploadParams>;
    UploadImagesSuccess: Sent<typeof import('./photos/UploadImagesSuccess').successParams>;
  }
}

const unifiedForm = {
  links: { formType: text, waCategory: text, formSource: text, source: text, entrypoint: text },
  identity: ['formType', 'waCategory', 'formSource', 'source'],
  getComponent: lazyScreen(() => import('./chats/UnifiedForm').then(({ UnifiedForm }) => UnifiedForm)),
  header: { title: 'Assessment', haveBackIcon: true },
} as const;

export const routes: readonly IRoute[] = [
  {
    name: 'FormChat',
    links: { waCategory: text, entrypoint: text, source: text },
    identity: ['waCategory'],
    getComponent: lazyScreen(() => import('./chats/FormChat').then(({ FormChat }) => FormChat)),
    header: { title: 'Self Assessment', haveBackIcon: true },
  },
  {
    name: 'DAChat',
    links: { entrypoint: text },
    getComponent: lazyScreen(() => import('./chats/DAChat').then(({ DAChat }) => DAChat)),
    header: { title: 'Book a Consultation', haveBackIcon: true },
  },
  {
    name: 'DAUpdatePatientDetails',
    links: {},
    getComponent: lazyScreen(() =>
      import('./chats/DAUpdatePatientDetails').then(({ DAUpdatePatientDetails }) => DAUpdatePatientDetails),
    ),
    header: { title: 'Patient Details', haveBackIcon: true },
  },
  { name: 'UnifiedForm', ...unifiedForm },
  // The name by which links open it.
  { name: 'SelfAssessmentForm', ...unifiedForm },

  {
    name: 'SelfAssessmentHome',
    links: { fromScreen: text, skipHome: toggle },
    getComponent: lazyScreen(() => import('./home').then(({ SelfAssessmentHome }) => SelfAssessmentHome)),
    header: { title: 'Self Assessment', haveBackIcon: true },
  },
  {
    name: 'MiniAssessment',
    links: { category: text, title: text, source: text, from: text, showHeader: toggle },
    identity: ['category', 'source'],
    getComponent: lazyScreen(() => import('./mini/MiniAssessment').then(({ MiniAssessment }) => MiniAssessment)),
    otherOptions: { headerShown: false },
  },
  {
    name: 'UploadImages',
    links: (fields, readLink) => readLink('UploadImageInterstitial', fields),
    getComponent: lazyScreen(() => import('./photos/UploadImages').then(({ UploadImages }) => UploadImages)),
    header: { title: 'Your Photos', haveBackIcon: true },
  },
  {
    name: 'UploadImagesSuccess',
    links: 'closed',
    getComponent: lazyScreen(() =>
      import('./photos/UploadImagesSuccess').then(({ UploadImagesSuccess }) => UploadImagesSuccess),
    ),
    // A swipe would leave without telling whoever asked for the photos.
    otherOptions: { headerShown: false, gestureEnabled: false },
  },
];
