export { actions } from './actions';
export { routes } from './routes';
export { commonWidgets, widgets } from './widgets';
