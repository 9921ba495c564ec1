/*
 * Joins the widget's data with the stored lists of watched videos and open sections, and returns
 * them with the actions that change those lists.
 */
import { EVENT_MAP, triggerAnalyticsEvents } from '@/utils/analytics';
import { useActionsMapper } from '@/widgets/runtime';

import type { TreatmentContentData } from './shape';
import { useTreatmentContentStore } from './useTreatmentContentStore';

export function useTreatmentContent(data: TreatmentContentData) {
  const { watchedVideoIds, openProductAccordions, addWatchedVideoId, toggleProductAccordion } =
    useTreatmentContentStore();
  const { onReelsThumbnailClick } = useActionsMapper();

  // Each tap opens the player and sends the event, but an id is added only once: a second tap on
  // the same video leaves the list as it is.
  function handleVideoClick(player: object, videoId: string, productId: string, videoTitle: string): void {
    onReelsThumbnailClick(player);
    if (!watchedVideoIds.includes(videoId)) addWatchedVideoId(videoId);
    triggerAnalyticsEvents(EVENT_MAP.VIDEO_OPENED, { videoTitle, productId: [productId] });
  }

  // `as const` makes this a tuple and not an array of mixed entries; the two types below pick
  // state and actions by index, so the order matters.
  return [
    { ...data, watchedVideoIds, openProductAccordions },
    { handleVideoClick, handleAccordionClick: toggleProductAccordion },
  ] as const;
}

export type ContentState = ReturnType<typeof useTreatmentContent>[0];
export type ContentActions = ReturnType<typeof useTreatmentContent>[1];
