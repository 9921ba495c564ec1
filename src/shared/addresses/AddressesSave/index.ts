export { AddNewAddressButton } from './AddNewAddressButton';
export { AddressesSave, type IAddressesSaveProps, type IAddressNavigation } from './AddressesSave';
