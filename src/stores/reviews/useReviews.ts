import { Platform } from 'react-native';

import { API_URL } from '@/config/apiUrl';

import { type ISubject, postAndTell } from './postAndTell';

export interface ReviewFormValues {
  name: string;
  email: string;
  reviewTitle: string;
  reviewDescription: string;
  /** 1 to 5. */
  rating: number;
}

const NO_STATE = {};

/** Sends what a customer wrote about a product. */
export function useReviews({ id = '', product = {} }: ISubject) {
  async function onWriteAReview(values: ReviewFormValues): Promise<void> {
    const submission = {
      author: values.name,
      email: values.email,
      reviewTitle: values.reviewTitle,
      reviewMessage: values.reviewDescription,
      reviewRating: values.rating,
      productUrl: product.productUrl,
      productImageUrl: product.image ?? '',
      productName: product.title ?? '',
      platform: Platform.OS,
      productId: product.stampedId || id,
      location: '',
      reviewSource: 'website',
      productSKU: product.sku ?? '',
    };
    await postAndTell('review', API_URL.REVIEW_ADD, submission);
  }

  return [NO_STATE, { onWriteAReview }] as const;
}
