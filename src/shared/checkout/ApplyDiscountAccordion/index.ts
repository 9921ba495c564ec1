export { ApplyDiscountAccordion } from './ApplyDiscountAccordion';
