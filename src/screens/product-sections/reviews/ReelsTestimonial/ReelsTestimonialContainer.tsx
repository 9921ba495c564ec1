import { behindShape, type WidgetProps } from '@/widgets/runtime';

import type { IReelActions } from './ImageThumbnail';
import { ReelsTestimonial } from './ReelsTestimonial';
import { reelsTestimonial } from './shape';

export const ReelsTestimonialContainer = behindShape(reelsTestimonial, Reels);

function Reels({ list, ...section }: WidgetProps<typeof reelsTestimonial, IReelActions>) {
  return <ReelsTestimonial {...section} data={list} />;
}

Reels.actions = ReelsTestimonial.actions;
Reels.nameInLog = 'REELS_TESTIMONIAL';
