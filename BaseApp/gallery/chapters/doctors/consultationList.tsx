/*
 * Shows two pieces of a past consultation: a star rating that keeps its value in local state, and
 * product cards with and without their optional details.
 */
import { useState } from 'react';

import { imageUrl } from '@/config/origins';
import { toast } from '@/core/toast';
import { ConsultListRating } from '@/packages/second-opinion/chats/ConsultListRating';
import { PrescribeProductCard } from '@/packages/second-opinion/summary/PrescribeProductCard';

import { Row } from '../../Row';
import type { IChapter } from '../../types';

function Rating() {
  // Starts at zero, before a star is pressed. onSelectRating works in two steps: calling it with 4
  // returns a handler, and running that handler stores 4, which comes back in as the rating prop.
  const [rating, setRating] = useState(0);
  return (
    <ConsultListRating
      rating={rating}
      feedback={{ ctaAction: { label: 'Tell us more' } }}
      onSelectRating={(stars) => () => setRating(stars)}
      openFeedback={() => toast('success', 'The feedback opens')}
    />
  );
}

/**
 * The second card passes just a name, to show the layout without image, instructions or price.
 */
const Products = () => (
  <Row>
    <PrescribeProductCard
      image={imageUrl('sample-product')}
      name="Daily Care"
      instructions="One a day, after breakfast."
      price={499}
    />
    <PrescribeProductCard name="Vitamin D3, 60,000 IU" />
  </Row>
);

export const consultationList: IChapter = {
  title: 'Past consultations',
  samples: [
    { title: 'ConsultListRating', Component: Rating },
    { title: 'PrescribeProductCard', Component: Products },
  ],
};
