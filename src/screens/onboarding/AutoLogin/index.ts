export { AutoLogin as AutoLoginScreen } from './AutoLogin';
