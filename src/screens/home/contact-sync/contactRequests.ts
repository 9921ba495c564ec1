import { isPlainObject } from 'es-toolkit';

import { API_URL } from '@/config/apiUrl';
import type { IAppAction } from '@/core/actions';
import { fetchResource, postResource } from '@/core/http';
import { recordOf, recordsOf, textOf } from '@/lumo/src/utils/serverData';
import { type ISyncedContacts, syncedContactsOf } from '@/stores/synced-contacts';
import { type ISyncedContact, withDigitsOnly } from '@/utils/contacts';
import type { IWidgetNode, IWidgetsPage } from '@/widgets/types';

interface ISyncAnswer extends ISyncedContacts {
  /** What the app does next. */
  actions: readonly IAppAction[];
}

const actionsOf = (list: readonly IAppAction[]): readonly IAppAction[] =>
  recordsOf(list).filter(({ action }) => textOf(action));

/** Asks who of the contacts is a customer. */
export async function uploadContacts(contacts: readonly ISyncedContact[]): Promise<ISyncAnswer> {
  const { isError, message, data } = await postResource(API_URL.CONTACT_SYNC, { contacts: withDigitsOnly(contacts) });
  if (isError) throw new Error(message);
  return { ...syncedContactsOf(data), actions: isPlainObject(data) ? actionsOf(data.actions) : [] };
}

export interface IContactSyncPage extends IWidgetsPage {
  footer?: { label: string; actions: readonly IAppAction[] };
}

function footerOf(footer: unknown): IContactSyncPage['footer'] {
  if (!isPlainObject(footer) || !textOf(footer.label)) return undefined;
  return { label: textOf(footer.label), actions: actionsOf(footer.actions) };
}

/** Null when the back end has no page for these contacts. */
export async function fetchContactSyncPage(sourceScreen: string): Promise<IContactSyncPage | null> {
  const { isError, message, data } = await fetchResource(API_URL.CONTACT_SYNC_SCREEN, { params: { sourceScreen } });
  if (isError) throw new Error(message);
  const page = isPlainObject(data) ? data.pageData : undefined;
  if (!isPlainObject(page)) return null;
  return {
    widgets: recordsOf<IWidgetNode>(page.widgets),
    widgetData: recordOf<NonNullable<IWidgetsPage['widgetData']>>(page.widgetData),
    footer: footerOf(page.footer),
  };
}
