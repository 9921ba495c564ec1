export { actions } from './actions';
export { mounts } from './mounts';
export { routes } from './routes';
export { startSecondOpinion } from './startSecondOpinion';
export { widgets } from './widgets';
