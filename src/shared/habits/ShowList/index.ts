export { progressRow } from './shape';
export { ShowList } from './ShowList';
