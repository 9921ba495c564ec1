/*
 * Starts Mixpanel and has forgetCustomer called whenever a customer leaves.
 */
import { whenCustomerLeaves } from '@/session/customer';
import { forgetCustomer, startMixpanel } from '@/utils/analytics';

export function startAnalytics(): void {
  startMixpanel();
  whenCustomerLeaves(forgetCustomer);
}
