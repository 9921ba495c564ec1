export { requestInterceptor, requestInterceptorToAddDeviceId } from './requestInterceptor';
export { responseErrorInterceptor } from './responseErrorInterceptor';
export { responseInterceptor } from './responseInterceptor';
