export { mounts } from './mounts';
export { routes } from './routes';
export { startSecondOpinion } from './startSecondOpinion';
