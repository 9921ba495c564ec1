export { Loading as default } from './Loading';
