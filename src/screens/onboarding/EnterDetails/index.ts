export { EnterDetails } from './EnterDetails';
export type { ICustomerDetails } from '@/shared/onboarding/enterDetailsValidation';
