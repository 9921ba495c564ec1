import type { ratingPrompt } from '@/actions/rating';
import type { Sent } from '@/core/shape';

import { type Brand, BRANDS } from '../brands.ts';

export function ratingPromptFor(type: string, brand: Brand, origin: string): Sent<typeof ratingPrompt> {
  const { name, supportNumber } = BRANDS[brand];
  const picture = (file: string) => `${origin}/images/${file}.svg`;
  return {
    displayReviewModal: type === 'order-delivered' || type === 'feedback',
    skipTimeChecks: type === 'feedback',
    modalData: {
      displayDelay: 1,
      stepOne: {
        title: `How do you like ${name}?`,
        ctaData: [
          { key: 'downvote', iconURL: picture('face-sad'), subText: 'Could be better' },
          { key: 'upvote', iconURL: picture('face-glad'), subText: 'I love it' },
        ],
      },
      stepTwo: {
        upvote: {
          iconURL: picture('face-glad'),
          title: 'That makes our day',
          ratings: Array<string>(5).fill(picture('gold-star')),
          description: ['Would you say so in the store?', 'It helps others find us.'],
          ctaData: { label: 'Write a review' },
        },
        downvote: {
          iconURL: picture('face-sad'),
          title: 'We are sorry',
          description: ['Tell us what went wrong,', 'and we will put it right.'],
          ctaData: { label: 'Chat with us', phoneNumber: supportNumber, message: 'I have a remark on the app.' },
        },
      },
    },
  };
}

/** As a back end with a bad day sends it. */
export const spoiltRatingPrompt = (type: string) => ({
  displayReviewModal: true,
  skipTimeChecks: true,
  modalData:
    type === 'feedback'
      ? { displayDelay: 'soon', stepOne: 'Vote', stepTwo: null }
      : {
          stepOne: {
            title: ['Rate us'],
            crossIcon: 4,
            ctaData: [null, { key: 'upvote', iconURL: {}, subText: 'Fine' }],
          },
          stepTwo: { upvote: { title: {}, ratings: 5, description: 'Thanks', ctaData: [] } },
        },
});
