import { lazyScreen } from '@/navigation/lazyScreen';
import type { IRoute } from '@/navigation/routeTable';
import { loadWidgets } from '@/widgets/lazyWidget';

import { reportWidgets } from './widgets';

export const routes: readonly IRoute[] = [
  {
    name: 'SelfAssessmentReport',
    getComponent: lazyScreen(async () => {
      const [{ ReportPage }] = await Promise.all([import('./page'), loadWidgets(reportWidgets)]);
      return ReportPage;
    }),
    header: { title: 'Your Report', haveBackIcon: true },
  },
  {
    name: 'FormCart',
    getComponent: lazyScreen(() => import('./plan-cart/FormCart').then(({ FormCart }) => FormCart)),
    header: { title: 'Your Plan', haveBackIcon: true },
  },
  {
    name: 'RXCart',
    getComponent: lazyScreen(() => import('./plan-cart/RXCart').then(({ RXCart }) => RXCart)),
    header: { title: 'Your Prescription', haveBackIcon: true },
  },
  {
    name: 'RxCartInterstitial',
    getComponent: lazyScreen(() =>
      import('./hand-off/RxCartInterstitial').then(({ RxCartInterstitial }) => RxCartInterstitial),
    ),
    otherOptions: { headerShown: false },
  },
  {
    name: 'RxCartAppInterstitial',
    getComponent: lazyScreen(() =>
      import('./hand-off/RxCartInterstitial').then(({ RxCartAppInterstitial }) => RxCartAppInterstitial),
    ),
    otherOptions: { headerShown: false },
  },
  {
    name: 'FormWebViewInterstitial',
    getComponent: lazyScreen(() =>
      import('./hand-off/FormWebViewInterstitial').then(({ FormWebViewInterstitial }) => FormWebViewInterstitial),
    ),
    otherOptions: { headerShown: false },
  },
  {
    name: 'FormCartAndReportInterstitial',
    getComponent: lazyScreen(() =>
      import('./hand-off/FormCartAndFormReportInterstitial').then(
        ({ FormCartAndFormReportInterstitial }) => FormCartAndFormReportInterstitial,
      ),
    ),
    otherOptions: { headerShown: false },
  },
  {
    name: 'UploadImageInterstitial',
    getComponent: lazyScreen(() =>
      import('./hand-off/UploadImageInterstitial').then(({ UploadImageInterstitial }) => UploadImageInterstitial),
    ),
    header: { title: 'Your Photos', haveBackIcon: true },
  },
  {
    name: 'DownloadPrescriptionScreen',
    getComponent: lazyScreen(() =>
      import('./hand-off/DownloadPrescriptionScreen').then(
        ({ DownloadPrescriptionScreen }) => DownloadPrescriptionScreen,
      ),
    ),
    header: { title: 'Prescription', haveBackIcon: true },
  },
];
