import type { IWidgetNode } from '@/widgets/types';

import { type StickyFooterData, treatmentRecommendations } from '../report-widgets/shapes';
import type { IReport } from './reportRequest';

const keyOf = ({ identifier, id }: IWidgetNode): string => String(identifier || id || '');

/** Of two widgets with one key the later one counts. */
export const scrollMapOf = (widgets: readonly IWidgetNode[] = []): Record<string, number> =>
  Object.fromEntries(widgets.map((node, position) => [keyOf(node), position]));

export function footerDataOf(page: IReport['pageData']): StickyFooterData | null {
  const plan = page?.widgets?.findLast(({ type }) => type === 'TREATMENT_RECOMMENDATIONS');
  return (plan && treatmentRecommendations(page?.widgetData?.[keyOf(plan)])?.stickyFooterData) ?? null;
}
