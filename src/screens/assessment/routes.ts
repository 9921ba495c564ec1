import { lazyScreen } from '@/navigation/lazyScreen';
import type { IRoute } from '@/navigation/routeTable';

const unifiedForm = {
  getComponent: lazyScreen(() => import('./chats/UnifiedForm').then(({ UnifiedForm }) => UnifiedForm)),
  header: { title: 'Assessment', haveBackIcon: true },
};

export const routes: readonly IRoute[] = [
  {
    name: 'FormChat',
    getComponent: lazyScreen(() => import('./chats/FormChat').then(({ FormChat }) => FormChat)),
    header: { title: 'Self Assessment', haveBackIcon: true },
  },
  {
    name: 'DAChat',
    getComponent: lazyScreen(() => import('./chats/DAChat').then(({ DAChat }) => DAChat)),
    header: { title: 'Book a Consultation', haveBackIcon: true },
  },
  {
    name: 'DAUpdatePatientDetails',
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
    getComponent: lazyScreen(() => import('./home').then(({ SelfAssessmentHome }) => SelfAssessmentHome)),
    header: { title: 'Self Assessment', haveBackIcon: true },
  },
  {
    name: 'MiniAssessment',
    getComponent: lazyScreen(() => import('./mini/MiniAssessment').then(({ MiniAssessment }) => MiniAssessment)),
    otherOptions: { headerShown: false },
  },
  {
    name: 'UploadImages',
    getComponent: lazyScreen(() => import('./photos/UploadImages').then(({ UploadImages }) => UploadImages)),
    header: { title: 'Your Photos', haveBackIcon: true },
  },
  {
    name: 'UploadImagesSuccess',
    getComponent: lazyScreen(() =>
      import('./photos/UploadImagesSuccess').then(({ UploadImagesSuccess }) => UploadImagesSuccess),
    ),
    // A swipe would leave without telling whoever asked for the photos.
    otherOptions: { headerShown: false, gestureEnabled: false },
  },
];
