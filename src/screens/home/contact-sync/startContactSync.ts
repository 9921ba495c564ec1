import type { ActionData, IActionContext } from '@/actions/actionTable';
import { getUserContacts } from '@/actions/device';
import { navigate, watchPage } from '@/core/navigation/navigationRef';
import { SCREENS } from '@/core/navigation/screenNames';
import { anyRecord } from '@/core/shape';
import { toast } from '@/core/toast';
import { textOf } from '@/lumo/src/utils/serverData';
import { GENERIC_BOTTOM_SHEET_TYPES, useGenericBottomSheetStore } from '@/stores/overlays';

/** Whoever runs this has just agreed to it. Nothing leaves the phone unless the phone's own question is answered, too. */
export async function startContactSync(
  { source, loader }: ActionData,
  { texts }: Pick<IActionContext, 'texts'>,
): Promise<void> {
  const place = textOf(source) || 'Home';
  const isStillThere = watchPage();
  const { contacts, res } = await getUserContacts(place);
  if (!isStillThere()) return;
  if (contacts) {
    navigate(SCREENS.CONTACT_SYNC_LOADER, { contactList: contacts, source: place, loader: anyRecord(loader) });
  } else if (res === 'never_ask_again') {
    const data = { type: GENERIC_BOTTOM_SHEET_TYPES.REQUEST_PERMISSION, data: texts };
    useGenericBottomSheetStore.getState().setBottomSheetEnable({ isEnable: true, data });
  } else {
    toast('warning', 'We couldn’t look into your phone book.');
  }
}
