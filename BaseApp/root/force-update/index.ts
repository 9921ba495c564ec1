export { ForceUpdateHoc } from './ForceUpdateHoc';
export { routes } from './routes';
