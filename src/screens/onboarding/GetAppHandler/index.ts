export { GetAppHandler } from './GetAppHandler';
