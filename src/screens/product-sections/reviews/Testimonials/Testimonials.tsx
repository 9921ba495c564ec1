/*
 * Lays testimonials side by side under a title, once their data has passed the shape. A
 * testimonial without an id is keyed by its position.
 */
import { useTheme } from '@/lumo/src/theme';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { StoryRow } from '../../StoryRow';
import { testimonialsWidget } from './shape';
import { TestimonialCard } from './TestimonialCard';

/**
 * The top margin applies only where the data names a page; a missing page or an empty pageName
 * gives 0.
 */
function TestimonialsView({ widgetData: { title, testimonials }, page }: WidgetProps<typeof testimonialsWidget>) {
  const { SIZE } = useTheme().DLS;
  return (
    <StoryRow title={title} gap={1} style={{ marginTop: page?.pageName ? SIZE[3] : 0 }}>
      {testimonials.map((testimonial, position) => (
        <TestimonialCard key={testimonial.id || `TestimonialCard-${position}`} testimonial={testimonial} />
      ))}
    </StoryRow>
  );
}

/** What the care has done for others, in their own words. */
export const Testimonials = behindShape(testimonialsWidget, TestimonialsView);
