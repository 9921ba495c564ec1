export { CartText } from './CartText';
