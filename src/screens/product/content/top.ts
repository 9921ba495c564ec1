export { AlertMessageBoxContainer } from './AlertMessageBox/AlertMessageBox';
export { FAQAccordionContainer } from './FAQAccordionContainer';
export { ProductSummaryContainer } from './ProductSummaryContainer';
export { VariantsContainer } from './Variants/Variants';
