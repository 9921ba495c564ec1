import { showAlert } from '@/platform/alert';

const ANSWER = 'You find it on the label of the product.';

const faqActions = {
  faqs: [
    { title: 'How do I use this product?', text: ANSWER },
    { title: 'What is this product made of?', text: ANSWER },
    { title: 'How long does this product keep?', text: ANSWER },
  ],
  onFaqLoadMore: () => showAlert('More questions', 'Loading more questions is not available yet.'),
};

/** The questions of a product page, until there is more than the page itself brings. */
export const useFaqs = (): typeof faqActions => faqActions;
