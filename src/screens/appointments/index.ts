export { actions } from './actions';
export { mounts } from './mounts';
export { routes } from './routes';
export { commonWidgets, widgets } from './widgets';
