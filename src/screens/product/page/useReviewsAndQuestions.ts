import { useState } from 'react';

import { useAppActions } from '@/actions';
import type { IAppAction } from '@/core/actions';
import { useRawUserStore } from '@/session/user';
import { type ReviewFormValues, useImageReviews, useQNA, useReviews } from '@/stores/reviews';
import { analytics, EVENT_MAP } from '@/utils/analytics';
import type { IBaseProduct } from '@/utils/product';

/** The customers' photos, and what a customer can send about the product. The page draws `reviewSheet`. */
export function useReviewsAndQuestions(urlKey: string, product: IBaseProduct) {
  const subject = { id: urlKey || product.id, product };
  const [, { onWriteAReview }] = useReviews(subject);
  const [photos, photoActions] = useImageReviews({ id: urlKey });
  const [question, questionActions] = useQNA(subject);
  const { handleAppAction } = useAppActions();
  const phoneNumber = useRawUserStore(({ user }) => user.phoneNumber);
  const [isWritingReview, setIsWritingReview] = useState(false);

  function handleWriteReviewClick(cta?: IAppAction): void {
    if (cta) void handleAppAction(cta);
    else setIsWritingReview(true);
  }

  function onSubmitReview(values: ReviewFormValues): void {
    setIsWritingReview(false);
    void onWriteAReview(values);
  }

  const onQuestionAskedClick = (text: string) =>
    analytics.trigger(EVENT_MAP.QUESTION_ASKED, { question: text, phoneNumber, productName: product.title });

  return {
    context: { ...photos, ...question },
    actions: { onWriteAReview, handleWriteReviewClick, onQuestionAskedClick, ...photoActions, ...questionActions },
    reviewSheet: { visible: isWritingReview, actions: { onSubmitReview, onCloseBS: () => setIsWritingReview(false) } },
  };
}
