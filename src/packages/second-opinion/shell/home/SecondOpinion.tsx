import { useEffect, useState } from 'react';

import { filledText, record } from '@/core/shape';
import TabView from '@/lumo/src/components/core/TabView';
import type { IScreenProps } from '@/navigation/routeTable';

import { AppLayoutLocal } from '../AppLayoutLocal';
import { getConfig, useDynamicConfigStore } from '../stores/useDynamicConfigStore';
import { homeTabs } from './homeTabs';
import { TAB_VIEWS } from './tabViews';

export const homeParams = record({ screen: filledText });

export function SecondOpinion({ route, navigation }: IScreenProps) {
  const tabs = homeTabs(useDynamicConfigStore(getConfig), TAB_VIEWS);
  const askedKey = homeParams(route.params)?.screen;
  const [shownKey, setShownKey] = useState(askedKey);
  if (askedKey !== shownKey && tabs.some(({ key }) => key === askedKey)) setShownKey(askedKey);

  // A wish counts once. Left in the route, it would hide the next arrival with the same one.
  useEffect(() => {
    if (askedKey) navigation.setParams({ screen: undefined });
  }, [askedKey, navigation]);

  return (
    <TabView
      tabs={tabs}
      shownKey={shownKey}
      swipeEnabled={false}
      customProps={{ experts: { params: { ...route.params } } }}
      onTabChange={(index) => setShownKey(tabs[index]?.key)}
    />
  );
}

export function SecondOpinionScreen(props: IScreenProps) {
  const showHeader = useDynamicConfigStore(getConfig)?.showHeader;
  return (
    <AppLayoutLocal title="Doctors" hideHeader={!showHeader}>
      <SecondOpinion {...props} />
    </AppLayoutLocal>
  );
}
