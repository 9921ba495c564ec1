export { Accordion as default, type IAccordionProps } from './Accordion';
export { type IAccordionItem } from './AccordionItem';
