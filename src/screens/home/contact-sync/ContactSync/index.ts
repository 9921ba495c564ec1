export { ContactSync } from './ContactSync';
