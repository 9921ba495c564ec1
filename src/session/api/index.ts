export { callAPI } from './callAPI';
