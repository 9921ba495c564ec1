import { filledText, flag, orElse, record, type Shaped, text } from '@/core/shape';
import { ADDRESS_FORM_CONSTANTS } from '@/lumo/src/utils/addressConstants';
import { addressRecord, requiredAddressFields } from '@/stores/addresses';

export const addressPageParams = record({
  headerTitle: orElse(filledText, ADDRESS_FORM_CONSTANTS.ADD_NEW_ADDRESS),
  headerShown: orElse(flag, true),
  haveBackIcon: orElse(flag, false),
  newBackIcon: orElse(flag, false),
  /** The address to edit, or to begin with. */
  addressDetail: orElse(addressRecord, {}),
  onEdit: orElse(flag, false),
  /** Parcels go to the edited address once it is saved. */
  selectOnSave: orElse(flag, false),
  isFromGokwik: orElse(flag, false),
  requiredFields: orElse(requiredAddressFields, {}),
  /** For the events. */
  source: orElse(text, ''),
  /** The flow that opened the page, and whether it did so from a sheet. */
  from: orElse(text, ''),
  isBottomSheet: orElse(flag, false),
});
export type IAddressPageParams = Shaped<typeof addressPageParams>;
