export { AuthCheck } from './AuthCheck';
