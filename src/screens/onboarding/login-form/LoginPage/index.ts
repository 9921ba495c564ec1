export { type ILoginPageProps, LoginPage } from './LoginPage';
