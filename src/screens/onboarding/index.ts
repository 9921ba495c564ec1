export { actions } from './actions';
export { mounts } from './mounts';
export { routes } from './routes';
export { startOnboarding } from './startOnboarding';
export { widgets } from './widgets';
