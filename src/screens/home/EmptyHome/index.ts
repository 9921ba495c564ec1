export { EmptyHome } from './EmptyHome';
