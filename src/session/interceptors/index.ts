export { requestInterceptor } from './requestInterceptor';
export { responseErrorInterceptor } from './responseErrorInterceptor';
export { responseInterceptor } from './responseInterceptor';
