export { mounts } from './mounts';
