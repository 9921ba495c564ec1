import { useState } from 'react';

import { API_URL } from '@/config/apiUrl';

import { type ISubject, postAndTell } from './postAndTell';

export interface QuestionFormValues {
  name: string;
  email: string;
  question: string;
}

interface ISheet {
  isVisible: boolean;
  /** What the open sheet began with. */
  draft?: QuestionFormValues;
  /** A question that didn't arrive, and waits for the next opening. */
  unsent?: QuestionFormValues;
}

function switched(sheet: ISheet, isVisible: boolean): ISheet {
  if (sheet.isVisible === isVisible) return sheet;
  return isVisible ? { isVisible, draft: sheet.unsent } : { isVisible, unsent: sheet.unsent };
}

/** The sheet for a question about a product, and its post. */
export function useQNA({ id = '', product = {} }: ISubject) {
  const [sheet, setSheet] = useState<ISheet>({ isVisible: false });

  async function onAskAQuestion(values: QuestionFormValues): Promise<void> {
    const submission = {
      name: values.name,
      email: values.email,
      question: values.question,
      productUrl: product.productUrl ?? '',
      productImageUrl: product.image ?? '',
      productName: product.title ?? '',
      productId: product.stampedId || id,
      productSKU: product.sku ?? '',
      questionBody: values.question,
    };
    const isAccepted = await postAndTell('question', API_URL.QUESTION_ADD, submission);
    if (!isAccepted) setSheet((current) => ({ ...current, unsent: values }));
  }

  const setIsQnaBSVisible = (isVisible: boolean) => setSheet((current) => switched(current, isVisible));

  return [
    { isQnaBSVisible: sheet.isVisible, questionDraft: sheet.draft },
    { onAskAQuestion, setIsQnaBSVisible },
  ] as const;
}
