export { Chevron as default } from './Chevron';
