import { GENERIC_BOTTOM_SHEET_TYPES, useGenericBottomSheetStore } from '@/stores/overlays';
import { getUserContacts as askForContacts, type IContactsResult, withDigitsOnly } from '@/utils/contacts';

/** The sheet that offers to look for contacts is done with once the customer has been asked. */
function closeOffer(): void {
  const { bottomSheetData, setBottomSheetEnable } = useGenericBottomSheetStore.getState();
  if (bottomSheetData?.data?.type === GENERIC_BOTTOM_SHEET_TYPES.APP_LAUNCH_CONTACT_SYNC_BOTTOMSHEET) {
    setBottomSheetEnable({ isEnable: false, data: null });
  }
}

/** `source` is the place where the customer agreed. Never rejects. */
export async function getUserContacts(source?: string): Promise<IContactsResult> {
  const result = await askForContacts(source);
  closeOffer();
  return result;
}

/** The same for web pages. */
export async function formattedContacts() {
  const { contacts, res, error } = await getUserContacts();
  return { contacts: withDigitsOnly(contacts ?? []), res, error };
}

const actions = { getUserContacts, formattedContacts };

export const useContactSyncGenericAction = (): typeof actions => actions;
