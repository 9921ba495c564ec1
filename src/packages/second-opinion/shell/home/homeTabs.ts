import type { ITab } from '@/lumo/src/components/core/TabView';

import type { DynamicConfig, IHomeTab } from '../data/config';

export type ITabViews = Readonly<Record<string, ITab['component']>>;

const DEFAULT_TABS: readonly IHomeTab[] = [
  { key: 'questions', title: 'Questions' },
  { key: 'experts', title: 'Experts' },
  { key: 'chat', title: 'Chats' },
];

/** The tabs that the back end wants, as far as the app has a view for them. Without any, nobody could go on. */
export function homeTabs(config: DynamicConfig | undefined, views: ITabViews): ITab[] {
  if (!config) return [];
  const withViews = (tabs: readonly IHomeTab[]) =>
    tabs.flatMap((tab) => (Object.hasOwn(views, tab.key) ? [{ ...tab, component: views[tab.key]! }] : []));
  const wanted = withViews(config.screenConfigs?.homeTabs ?? []);
  return wanted.length > 0 ? wanted : withViews(DEFAULT_TABS);
}
