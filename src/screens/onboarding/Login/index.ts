export { type ILoginProps, Login } from './Login';
