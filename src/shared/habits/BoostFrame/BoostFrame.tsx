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
  const [{ loading, error, data, askedAt }] = useBoost({ ...config, isLazy });
  const pageAskedAt = use(AskedAt);
  // A later page brings such a boost with it, and knows more than an answer of before.
  const fetched = isLazy || askedAt > pageAskedAt ? data : undefined;
  const card = fetched?.data ?? own;

  const event = shownEvent(fetched?.data?.analyticsData) ?? shownEvent(own?.analyticsData);
  useEffect(() => {
    if (event?.eventName) triggerAllAnalyticsEvents(event.eventName, event.eventData ?? {}, '');
  }, [event, pageAskedAt]);

  if (isLazy && loading) return <BoostAppShell {...skeletonSettings(card?.config)} />;
  if ((isLazy && error) || !card) return null;
  return (
    // One that comes with its page stands in the page's own frame, also after an update.
    <WidgetLayout {...(isLazy && fetched?.layout)}>
      <WidgetLayout.Header {...(isLazy && fetched?.header)} />
      <AskedAt value={fetched?.data ? askedAt : pageAskedAt}>{drawCard(card)}</AskedAt>
    </WidgetLayout>
  );
}
