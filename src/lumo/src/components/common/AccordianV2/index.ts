export { Accordian as AccordianV2, type IAccordianProps } from './Accordian';
