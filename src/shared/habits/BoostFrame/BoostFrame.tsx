import { type ReactNode, use, useEffect } from 'react';

import { AskedAt } from '@/core/answers';
import type { Shaped } from '@/core/shape';
import { triggerAllAnalyticsEvents } from '@/utils/analytics';
import WidgetLayout from '@/widgets/frames/WidgetLayout';

import { BoostAppShell } from './BoostAppShell';
import { type boostWidget, shownEvent, skeletonSettings } from './shape';
import { useBoost } from './useBoost';

interface IBoostFrameProps extends Shaped<typeof boostWidget> {
  drawCard: (card: Readonly<Record<string, unknown>>) => ReactNode;
}

/** What both kinds of boost share: the card comes with the page or is fetched, and is reported when it shows. */
export function BoostFrame({ config, isLazy, data: own, drawCard }: IBoostFrameProps) {
  const [{ loading, error, data: fetched, askedAt }] = useBoost({ ...config, isLazy });
  const pageAskedAt = use(AskedAt);
  const card = fetched?.data ?? own;

  const event = shownEvent(fetched?.data?.analyticsData) ?? shownEvent(own?.analyticsData);
  useEffect(() => {
    if (event?.eventName) triggerAllAnalyticsEvents(event.eventName, event.eventData ?? {}, '');
  }, [event, pageAskedAt]);

  if (loading) return <BoostAppShell {...skeletonSettings(card?.config)} />;
  if (error || !card) return null;
  return (
    <WidgetLayout {...fetched?.layout}>
      <WidgetLayout.Header {...fetched?.header} />
      <AskedAt value={fetched?.data ? askedAt : pageAskedAt}>{drawCard(card)}</AskedAt>
    </WidgetLayout>
  );
}
