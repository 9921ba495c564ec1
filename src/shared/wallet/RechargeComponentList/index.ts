export { RechargeComponent } from './RechargeComponent';
export { type IRechargeListHandle, RechargeComponentList } from './RechargeComponentList';
