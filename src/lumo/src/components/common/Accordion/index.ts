export { Accordion as default, type IAccordionProps } from './Accordion';
