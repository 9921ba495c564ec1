export { actions } from './actions';
export { routes } from './routes';
export { widgets } from './widgets';
