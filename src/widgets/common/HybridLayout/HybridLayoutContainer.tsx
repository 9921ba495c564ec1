import type { ComponentProps } from 'react';

import { useEventSwitch, useFindUnderWay } from '@/actions';
import { HybridLayout, type IHybridItem } from '@/lumo/src/components/common/HybridLayout';

import WidgetLayout from '../../frames/WidgetLayout';
import { behindShape, type WidgetProps } from '../../runtime';
import { hybridLayoutWidget } from './shape';

/** A grid of pictures under a heading. Each runs its own action, so it needs nothing of its page. */
export const HybridLayoutContainer = behindShape(hybridLayoutWidget, HybridLayoutView);

function HybridLayoutView({ header, layout, data }: WidgetProps<typeof hybridLayoutWidget>) {
  const { onEventSwitch } = useEventSwitch();
  const isItemBusy = useFindUnderWay();

  const onItemPress =
    ({ action, actionData, analyticsData }: IHybridItem) =>
    () => {
      if (action) void onEventSwitch(action, actionData);
      if (analyticsData) void onEventSwitch('TRIGGER_EVENTS', analyticsData);
    };

  return (
    <WidgetLayout {...layout}>
      <WidgetLayout.Header {...header} />
      <HybridLayout widgetData={{ items: [], ...data, onItemPress, isItemBusy }} />
    </WidgetLayout>
  );
}

HybridLayoutView.context = ['disableFetch'];

/** For the pages that keep their widgets' data apart. */
export const HybridLayoutWrapper = ({ widgetData }: { widgetData?: ComponentProps<typeof HybridLayoutContainer> }) => (
  <HybridLayoutContainer {...widgetData} />
);
