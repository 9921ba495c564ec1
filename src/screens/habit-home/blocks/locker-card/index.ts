export { Locker } from './Locker';
