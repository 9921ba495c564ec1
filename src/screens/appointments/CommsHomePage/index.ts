export { CommsHomePage } from './CommsHomePage';
