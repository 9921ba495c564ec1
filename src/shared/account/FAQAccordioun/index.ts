export { FAQAccordioun, type IFAQAccordiounProps } from './FAQAccordioun';
export { LoadMoreIcon } from './LoadMoreIcon';
export { faq, type IFaq } from './shape';
