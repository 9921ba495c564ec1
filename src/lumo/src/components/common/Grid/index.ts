export { Grid as default } from './Grid';
