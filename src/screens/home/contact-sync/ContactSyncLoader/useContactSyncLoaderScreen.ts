import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { goBack, useAppActions } from '@/actions';
import type { IAppAction } from '@/core/actions';
import { toast } from '@/core/toast';
import { recordOf, recordsOf, textOf } from '@/lumo/src/utils/serverData';
import type { IScreenProps } from '@/navigation/routeTable';
import type { ISyncedContact } from '@/utils/contacts';

import type { ILoader } from './ContactSyncLoading';
import { syncContacts } from './syncContacts';

export interface IContactSyncRequest {
  contactList?: readonly ISyncedContact[];
  /** The place that the sync was started from. */
  source?: string;
  loader?: ILoader;
}

export function useContactSyncLoaderScreen({ navigation, route }: IScreenProps) {
  const { contactList, source, loader }: IContactSyncRequest = recordOf(route.params) ?? {};
  const { handleAppActions } = useAppActions();
  const isFocused = useIsFocused();
  const [isOver, setIsOver] = useState(false);

  function follow(actions: readonly IAppAction[], previousScreen: string): void {
    handleAppActions(actions.map((it) => ({ ...it, actionData: { ...it.actionData, previousScreen } })));
  }

  const sync = useEffectEvent(async () => {
    const place = textOf(source) || 'Home';
    const answer = await syncContacts(recordsOf(contactList), place);
    // Whoever has gone back meanwhile wants to be somewhere else.
    if (!navigation.isFocused()) return;
    if (answer) follow(answer.actions, place);
    else toast('warning', 'We couldn’t compare your contacts. Please try again.');
  });
  useEffect(() => void sync().then(() => setIsOver(true)), []);

  // Also when the customer comes back here from where the answer led.
  const leave = useEffectEvent(() => goBack(navigation));
  useEffect(() => {
    if (isOver && isFocused) leave();
  }, [isOver, isFocused]);

  return { loader };
}
