export { AppLayout as default, type IAppLayoutProps } from './AppLayout';
