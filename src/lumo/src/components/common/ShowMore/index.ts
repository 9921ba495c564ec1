export { type IShowMoreProps, ShowEndText, ShowMore } from './ShowMore';
