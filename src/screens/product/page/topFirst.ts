import { useState } from 'react';

import { useAfterFirstFrame } from '@/utils/useAfterFirstFrame';
import { loadWidgets } from '@/widgets/lazyWidget';
import type { IWidgetNode } from '@/widgets/types';

/** More than a screen has room for: the gallery alone takes a third of it or more. */
const WIDGETS_AT_TOP = 5;

export const topOf = (widgets: readonly IWidgetNode[] = []) => widgets.slice(0, WIDGETS_AT_TOP);

/**
 * A page's first frame has only what the customer can see. What they can't follows once that `isDrawn`, and the lower
 * widgets join together, when the code of all is there.
 */
export function useTopFirst(widgets?: readonly IWidgetNode[]) {
  const [isDrawn, setIsDrawn] = useState(false);
  const [isWhole, setIsWhole] = useState(false);

  useAfterFirstFrame(() => {
    setIsDrawn(true);
    void loadWidgets(widgets).then(() => setIsWhole(true));
  });

  return { isDrawn, widgets: isWhole ? widgets : topOf(widgets) };
}
