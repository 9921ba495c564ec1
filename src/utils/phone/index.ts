export { requestNotificationPermission } from './requestNotificationPermission';
export { requestSMSPermission } from './requestSMSPermission';
export { subscribeChannel } from './subscribeChannel';
