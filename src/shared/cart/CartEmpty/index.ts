export { CartEmpty, EmptyCartMessage, NewCartEmpty } from './CartEmpty';
