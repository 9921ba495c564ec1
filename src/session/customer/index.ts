export { announceCustomer, resetCustomer, whenCustomerIsKnown, whenCustomerLeaves } from './customerEvents';
