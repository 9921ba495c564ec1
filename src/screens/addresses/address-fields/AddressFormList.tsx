import { AddressFieldInput } from './AddressFieldInput';
import type { AddressEntry } from './useAddressEntry';

interface IAddressFormListProps {
  entry: AddressEntry;
  /** Opens the list of states. */
  onStatesSelected: () => void;
}

export function AddressFormList({ entry, onStatesSelected }: IAddressFormListProps) {
  return entry.fields.map(({ details, value, inputFocused, errorMessage, deliveryMessage }) => (
    <AddressFieldInput
      key={details.id}
      details={details}
      value={value}
      inputFocused={inputFocused}
      errorMessage={errorMessage}
      deliveryMessage={deliveryMessage}
      actions={{
        onValueChange: (text) => entry.onValueChange(details.id, text),
        onFocus: () => entry.onFocus(details.id),
        onBlur: () => entry.onBlur(details.id),
        onInputClosed: entry.onInputClosed,
        onClickDropDown: onStatesSelected,
      }}
    />
  ));
}
