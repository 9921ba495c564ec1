export { ErrorComponent } from './ErrorComponent';
