export { type IApplyDiscountAccordionProps, ApplyDiscountAccordion } from './ApplyDiscountAccordion';
