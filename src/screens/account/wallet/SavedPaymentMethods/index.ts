export { SavedPaymentMethods } from './SavedPaymentMethods';
