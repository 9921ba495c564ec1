export { EnterDetails, type IEnterDetailsProps } from './EnterDetails';
export type { ICustomerDetails } from './enterDetailsValidation';
