export { EnterDetails, type IEnterDetailsProps } from './EnterDetails';
export type { ICustomerDetails } from '@/shared/onboarding/enterDetailsValidation';
