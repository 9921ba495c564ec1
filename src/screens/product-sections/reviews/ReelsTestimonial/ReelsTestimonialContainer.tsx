import { createContainer } from '@/shared/product/createContainer';

import { ReelsTestimonial } from './ReelsTestimonial';
import { reelsTestimonial } from './shape';

export const ReelsTestimonialContainer = createContainer(
  {
    identifier: 'REELS_TESTIMONIAL',
    data: reelsTestimonial,
    actions: ['onReelsThumbnailClick'],
    shows: ({ data }) => data.shouldShow !== false && data.list.length > 0,
  },
  ({ data: { list, ...section }, actions }) => <ReelsTestimonial {...section} data={list} actions={actions} />,
);
