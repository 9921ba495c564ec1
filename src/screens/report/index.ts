export { routes } from './routes';
export { widgets } from './widgets';
