export { mounts } from './mounts';
export { routes } from './routes';
