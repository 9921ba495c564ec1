export { CartHeader } from './CartHeader';
