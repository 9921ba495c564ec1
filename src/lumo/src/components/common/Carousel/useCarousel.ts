import { useState } from 'react';

import type { ISlideChange } from '../Slider/useSlideInView';

const startingAt = (index: number): ISlideChange => ({ currentIndex: index, previousIndex: index - 1 });

/** Where a carousel stands, for hosts that show it by views of their own. `handleSlideChange` takes its reports. */
export function useCarousel({ initialSlideIndex = 0 }: { initialSlideIndex?: number } = {}) {
  const [start, setStart] = useState(initialSlideIndex);
  const [position, setPosition] = useState(() => startingAt(initialSlideIndex));
  if (start !== initialSlideIndex) {
    setStart(initialSlideIndex);
    setPosition(startingAt(initialSlideIndex));
  }
  return {
    activeSlide: position.currentIndex,
    previousSlide: position.previousIndex,
    handleSlideChange: (change: Partial<ISlideChange>) => setPosition((current) => ({ ...current, ...change })),
  };
}
