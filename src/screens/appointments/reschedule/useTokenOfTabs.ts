import { CommonActions } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';

import { navigationRef } from '@/core/navigation/navigationRef';
import { SCREENS } from '@/core/navigation/screenNames';

import { rescheduleLink } from './linkParams';

const findTabs = () =>
  navigationRef.isReady()
    ? navigationRef.getRootState()?.routes.findLast(({ name }) => name === SCREENS.ROOT)
    : undefined;

const subscribe = (onChange: () => void) => navigationRef.addListener('state', onChange);
const readToken = () => rescheduleLink(findTabs()?.params)?.tokenFromUrl;

/** The schedule token that a reschedule link has left in the parameters of "Root". */
export const useTokenOfTabs = (): string | undefined => useSyncExternalStore(subscribe, readToken);

export const useHasRescheduleLink = (): boolean => useTokenOfTabs() !== undefined;

export function clearTokenOfTabs(): void {
  const tabs = findTabs();
  // All of them: the tabs would follow a `screen` of earlier days once more.
  if (tabs) navigationRef.dispatch({ ...CommonActions.replaceParams({}), source: tabs.key });
}
