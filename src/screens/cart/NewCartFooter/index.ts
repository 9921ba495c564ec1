export { type ICartFooterProps, NewCartFooter } from './NewCartFooter';
