import { textOf } from '@/lumo/src/utils/serverData';

import { useScreenContext } from '../runtime/ScreenContext';

/** How events call the page that a widget stands on. Some pages hand it to the widget, others tell it to all of theirs. */
export function usePageName(page?: { pageName?: string } | null): string {
  const { pageName } = useScreenContext().context;
  return page?.pageName || textOf(pageName) || 'Shop';
}
