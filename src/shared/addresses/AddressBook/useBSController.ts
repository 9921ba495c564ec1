/*
 * Keeps one open or closed flag for each sheet and groups the flags apart from the functions that
 * change them.
 */
import { useBottomSheetController } from '@/lumo/src/hooks';

/** The three sheets of an address book. */
export function useBSController() {
  // The three controllers are independent: opening one sheet doesn't close another.
  const [showAddAddressBS, openAddAddressBS, closeAddAddressBS] = useBottomSheetController();
  const [showEditAddressBS, openEditAddressBS, closeEditAddressBS] = useBottomSheetController();
  const [showDeleteAddressBS, openDeleteAddressBS, closeDeleteAddressBS] = useBottomSheetController();
  return {
    state: { showAddAddressBS, showEditAddressBS, showDeleteAddressBS },
    actions: {
      openAddAddressBS,
      closeAddAddressBS,
      openEditAddressBS,
      closeEditAddressBS,
      openDeleteAddressBS,
      closeDeleteAddressBS,
    },
  };
}
