export { FAQAccordioun } from './FAQAccordioun';
export { faq, type IFaq } from './shape';
