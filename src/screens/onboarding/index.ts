export { mounts } from './mounts';
export { routes } from './routes';
export { startOnboarding } from './startOnboarding';
