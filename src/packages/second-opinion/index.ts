export { actions } from './actions';
export { routes } from './routes';
export { startSecondOpinion } from './startSecondOpinion';
export { widgets } from './widgets';
