export { PostLogout } from './PostLogout';
