export { requestSMSPermission } from './requestSMSPermission';
export { subscribeChannel } from './subscribeChannel';
