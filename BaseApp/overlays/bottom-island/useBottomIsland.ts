/*
 * Asks the back end for the islands of the current screen and stores its answer unfiltered. The
 * cart's count and the dismissals are applied on each render, so a change in either shows without
 * another request. Three handlers come back with the islands: each sends an analytics event,
 * closing also dismisses the one island, and the call to action runs its action and empties the
 * stored state.
 */
import { isPlainObject } from 'es-toolkit';
import { useEffect, useEffectEvent } from 'react';

import { useEventSwitch } from '@/actions';
import { API_URL } from '@/config/apiUrl';
import { useAppConfig } from '@/config/appConfig';
import { logError } from '@/core/errors/logError';
import { postResource } from '@/core/http';
import { recordsOf, textOf } from '@/lumo/src/utils/serverData';
import { useCurrentScreen } from '@/navigation/state';
import { useCartStore } from '@/stores/cart';
import { useBottomIslandStore } from '@/stores/overlays';
import { EVENT_MAP, type EventName, triggerAllAnalyticsEvents } from '@/utils/analytics';

import { getFilteredBottomIslands, type IBottomIslandRecord, isAboutCart } from './islands';

/** What floats above the tabs of the current screen, and what its presses do. */
export function useBottomIsland() {
  const store = useBottomIslandStore();
  const screenName = useCurrentScreen(({ currentScreenName }) => currentScreenName);
  const isCartKnown = useCartStore(({ isInitialCartLoaded }) => isInitialCartLoaded);
  const cartCount = useCartStore(({ cart }) => cart.totalItems);
  const hasIslands = Boolean(useAppConfig()?.bottomIslandScreens?.[screenName]);
  const { onEventSwitch } = useEventSwitch();

  const { dismissedNudgeIds } = store;
  const { bottomIslands } = store.bottomIslandState;
  const islands = hasIslands ? getFilteredBottomIslands(bottomIslands, { cartCount, dismissedNudgeIds }) : [];

  // As an effect event it reads the latest dismissals, yet dismissing an island doesn't by itself
  // start another request.
  const updateIslands = useEffectEvent(async () => {
    if (!hasIslands) return;
    const dismissedKeys = Object.keys(dismissedNudgeIds).filter(Boolean);
    try {
      const { data } = await postResource(API_URL.FETCH_BOTTOM_ISLAND_V2, { screenName, dismissedKeys });
      // The customer may have moved on during the request. A late answer for the old screen would
      // then overwrite the islands of the new one.
      if (useCurrentScreen.getState().currentScreenName !== screenName) return;
      if (isPlainObject(data)) store.setBottomIslandState({ bottomIslands: recordsOf(data.bottomIslands) });
    } catch (error) {
      logError(error, { context: 'useBottomIsland' });
    }
  });
  // Waits for the first load of the cart, and runs again when the screen changes.
  useEffect(() => {
    if (isCartKnown) void updateIslands();
  }, [screenName, isCartKnown]);

  // With another number of products the cart's island is worth a second look.
  const reopenCartIsland = useEffectEvent(() => {
    // Goes through the stored islands, as a dismissed one is no longer among the filtered
    // `islands`.
    for (const { id } of recordsOf(bottomIslands).filter(isAboutCart)) store.resetSpecificDismissedNudgeId(textOf(id));
  });
  useEffect(() => {
    reopenCartIsland();
  }, [cartCount]);

  const { setIsCurrentScreenHaveBottomIsland } = store;
  const isShown = islands.length > 0;
  // Depends on the boolean, because `islands` is a new array on each render.
  useEffect(() => setIsCurrentScreenHaveBottomIsland(isShown), [isShown, setIsCurrentScreenHaveBottomIsland]);

  // The fixed keys come last and so win over equal names in the payload or the details. Positions
  // count from one: index 0 of three islands is reported as 1 of 3.
  function report(event: EventName, island: IBottomIslandRecord, index: number, details?: object): void {
    triggerAllAnalyticsEvents(event, {
      ...island.analyticsPayload,
      ...details,
      'Action id': island.id,
      'Action Type': island.type,
      'Current Substate Number': index + 1,
      'Total Substates': islands.length,
      screen: screenName,
    });
  }

  return {
    islands,
    onBottomIslandViewed: (island: IBottomIslandRecord, index: number) =>
      report(EVENT_MAP.BOTTOM_ISLAND_WIDGET_VIEWED, island, index),
    onCloseClick(island: IBottomIslandRecord, index: number) {
      report(EVENT_MAP.BOTTOM_ISLAND_WIDGET_CLOSED, island, index);
      store.setDismissedNudgeIds(textOf(island.id));
    },
    onCtaClick(island: IBottomIslandRecord, index: number) {
      const { title, button } = island.widget ?? {};
      // Not awaited: the click is reported even if the action fails later, and its rejection goes
      // to the log.
      onEventSwitch(textOf(button?.ctaAction?.action), button?.ctaAction?.actionData).catch(logError);
      report(EVENT_MAP.BOTTOM_ISLAND_WIDGET_CLICKED, island, index, {
        CTA: textOf(button?.text),
        Title: textOf(title),
      });
      // None shows again before the next screen.
      store.setBottomIslandState({});
    },
  };
}
