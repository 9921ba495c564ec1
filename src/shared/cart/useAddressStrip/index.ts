export { useAddressStrip } from './useAddressStrip';
