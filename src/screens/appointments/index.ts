export { actions } from './actions';
export { mounts } from './mounts';
export { routes } from './routes';
export { widgets } from './widgets';
