import { useEffect, useEffectEvent, useState } from 'react';

import { filledText, record } from '@/core/shape';
import TabView from '@/lumo/src/components/core/TabView';
import type { IScreenProps } from '@/navigation/routeTable';

import { expertsParams } from '../../experts/useExperts';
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

  // A link narrows the experts for one visit: nothing on the screen would tell later why there are so few.
  const endVisit = useEffectEvent(() => {
    if (expertsParams(route.params)?.category) navigation.setParams({ category: undefined });
  });
  useEffect(
    () =>
      navigation.addListener('blur', () => {
        const { type, routes, index } = navigation.getState();
        // Screens that open above it don't end a visit.
        if (type === 'tab' && routes[index]?.key !== route.key) endVisit();
      }),
    [navigation, route.key],
  );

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
