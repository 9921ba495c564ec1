import { actions as appActions } from '@/actions';
import { type IActionTable, installActions } from '@/actions/actionTable';
import { routes as navigationRoutes } from '@/navigation/routes';
import { type IRoute, installRoutes } from '@/navigation/routeTable';
import * as secondOpinion from '@/packages/second-opinion';
import * as account from '@/screens/account';
import * as addresses from '@/screens/addresses';
import * as appointments from '@/screens/appointments';
import * as assessment from '@/screens/assessment';
import * as cart from '@/screens/cart';
import * as checkout from '@/screens/checkout';
import * as habitHome from '@/screens/habit-home';
import * as habitTasks from '@/screens/habit-tasks';
import * as home from '@/screens/home';
import * as onboarding from '@/screens/onboarding';
import * as payments from '@/screens/payments';
import * as product from '@/screens/product';
import * as productSections from '@/screens/product-sections';
import * as report from '@/screens/report';
import * as shop from '@/screens/shop';
import * as wallet from '@/screens/wallet';
import { CommonWidgetMap, widgets } from '@/widgets/common/widgets';
import { installWidgets, type IWidgetTable } from '@/widgets/widgetTable';

import * as gallery from './gallery';
import * as overlays from './overlays';
import { routes as forceUpdateRoutes } from './root/force-update';
import { type IMounts, installMounts } from './root/mounts';

interface IFeature {
  routes?: readonly IRoute[];
  widgets?: IWidgetTable;
  /** Those of its widgets that act otherwise on pages that keep their widgets' data apart. */
  CommonWidgetMap?: IWidgetTable;
  actions?: IActionTable;
  /** What it adds to the app's root: contexts around the screens, and what lies over them. */
  mounts?: IMounts;
}

const FEATURES: readonly IFeature[] = [
  { routes: navigationRoutes, actions: appActions },
  { routes: gallery.routes, widgets: gallery.widgets },
  { routes: forceUpdateRoutes },
  { widgets, CommonWidgetMap },
  home,
  onboarding,
  shop,
  product,
  productSections,
  cart,
  addresses,
  checkout,
  payments,
  wallet,
  account,
  appointments,
  assessment,
  report,
  habitTasks,
  habitHome,
  secondOpinion,
  overlays,
];

/** Two features under one name would hide one of them, depending on their order. */
export function joinTables<T>(tables: readonly Readonly<Record<string, T>>[]): Record<string, T> {
  const joined: Record<string, T> = {};
  for (const [name, entry] of tables.flatMap((table) => Object.entries(table))) {
    if (Object.hasOwn(joined, name)) throw new Error(`Two features offer "${name}".`);
    joined[name] = entry;
  }
  return joined;
}

/** Every screen that a feature serves. */
export function allRoutes(): readonly IRoute[] {
  const tables = FEATURES.map(({ routes = [] }) => Object.fromEntries(routes.map((route) => [route.name, route])));
  return Object.values(joinTables(tables));
}

/** Hands the features' tables to the runtimes, which know no feature. Called once at start. */
export function installCatalogue(): void {
  installRoutes(allRoutes());
  installWidgets(
    joinTables(FEATURES.map((feature) => feature.widgets ?? {})),
    joinTables(FEATURES.map((feature) => feature.CommonWidgetMap ?? {})),
  );
  installActions(joinTables(FEATURES.map((feature) => feature.actions ?? {})));
  installMounts(joinTables(FEATURES.map((feature) => feature.mounts ?? {})));
}
