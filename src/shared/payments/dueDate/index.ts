export { dueDate } from './dueDate';
