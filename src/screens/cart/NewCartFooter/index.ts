export { NewCartFooter } from './NewCartFooter';
