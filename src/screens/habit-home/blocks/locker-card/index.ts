export { Accordian, ListAccordian } from './Accordian';
export { ListItem } from './ListItem';
export { Locker } from './Locker';
