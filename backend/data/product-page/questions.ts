import type { Sent } from '@/core/shape';
import type { pincodeCheck } from '@/screens/product-sections/CheckDeliveryPincode/shape';
import type { qnaListing, questionItem } from '@/screens/product-sections/reviews/QuestionAndAnswer/shape';

import type { Product } from '../products.ts';
import { dayOfSample } from '../reviews.ts';
import { isShowpiece, type PagePart } from './pagePart.ts';

/** The first two suit any product. The app adds the question mark. */
// oxfmt-ignore
const rowsOf = ({ usage, isRx, ingredients }: Product) => [
  ['Pooja', 'How do I use it', usage],
  ['Sanjay', 'Do I need a prescription', isRx ? '<b>Yes.</b> One of our doctors calls you after your order, free of charge.' : '<b>No</b>, you can order it without one.'],
  ['Lata', 'What is in it', `The active ingredients are ${ingredients.join(', ')}.`],
  ['Harish', 'When will I see a difference', 'Most customers do after <b>six to eight weeks</b> of regular use.'],
  ['Zoya', 'Is it safe during pregnancy', 'Please ask your doctor first, or one of ours, free of charge.'],
  ['Gopal', 'How long does it keep', 'Two years unopened, and six months once it is open.'],
  ['Tanvi', 'Is it tested on animals', 'No, none of our products is.'],
] as const;

/** What a customer asks before buying: when it would come, and what others have asked. */
export const questions: PagePart = (visit) => {
  const queries = rowsOf(visit.product)
    .slice(0, isShowpiece(visit) ? undefined : 2)
    .map(([name, question, answer], position) => {
      const asked = { name, date: dayOfSample(position + 1), isVerified: position % 2 === 0 };
      return { question, answer, ...asked } satisfies Sent<typeof questionItem>;
    });
  return {
    fields: { loadMoreQuestions: { shouldOpenInWebView: false } },
    widgets: [
      !visit.product.isDiscontinued && {
        type: 'CHECK_DELIVERY_PINCODE',
        data: {
          title: 'Check delivery date',
          placeholder: 'Enter your pincode',
          ctaButtonText: 'Check',
        } satisfies Sent<typeof pincodeCheck>,
      },
      {
        type: 'QNA_LISTING',
        sectionData: { title: 'Questions and answers' },
        data: { queries, questionsCount: queries.length } satisfies Sent<typeof qnaListing>,
      },
    ],
  };
};
