export { type IRechargeOption, rechargeOption } from './rechargeOption';
