export { type IShowMoreProps, ShowMore } from './ShowMore';
