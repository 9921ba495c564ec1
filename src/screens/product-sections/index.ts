export { actions } from './actions';
export { pageWidgets } from './pageWidgets';
export { routes } from './routes';
export { commonWidgets, widgets } from './widgets';
