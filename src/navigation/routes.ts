import type { ParamsOf, RouteName } from '@/core/navigation/routeParams';
import { anyRecord } from '@/core/shape';

import { BaseScreen } from './first-screen/BaseScreen';
import { lazyScreen } from './lazyScreen';
import type { IRoute } from './routeTable';
import { BottomTabs } from './tabs/BottomTabs';

type Inside = Exclude<RouteName, 'Root'>;

type ITab = { [Name in Inside]: { screen: Name; params?: ParamsOf<Name> } }[Inside] | { screen?: undefined };

/** A link to the consultations, or to another date for one, leaves here what it was about. */
type IConsultLink = NonNullable<ParamsOf<'RescheduleAppointmentInterstitial'>> &
  NonNullable<ParamsOf<'QuestionsInterstitial'>> & { fromScreen?: string };

declare module '@/core/navigation/routeParams' {
  interface IRouteParams {
    BaseScreen: undefined;
    BaseScreenProcessing: { navData?: unknown };
    Root: ITab & IConsultLink;
    /** Stands for the tab where the customer's appointments show. */
    Consult: undefined;
  }
}

/** The screens that navigation itself serves. */
export const routes: readonly IRoute[] = [
  { name: 'BaseScreen', links: 'closed', getComponent: () => BaseScreen, otherOptions: { headerShown: false } },
  {
    name: 'BaseScreenProcessing',
    links: 'closed',
    getComponent: lazyScreen(() =>
      import('./first-screen/BaseScreenProcessing').then(({ BaseScreenProcessing }) => BaseScreenProcessing),
    ),
    otherOptions: { headerShown: false },
  },
  {
    name: 'Root',
    links({ screen, params, ...fields }, readLink) {
      const inner = screen ? readLink(screen, { ...fields, ...anyRecord(params) }) : undefined;
      // Of names inside each other the launch keeps two. A tab with a page of its own is found without "Root".
      if (inner?.params && 'screen' in inner.params) return inner;
      return { name: 'Root', params: inner && ({ screen: inner.name, params: inner.params } as ITab) };
    },
    getComponent: () => BottomTabs,
    otherOptions: { headerShown: false },
  },
];
