/*
 * Describes the props of the concerns widget and the answer that brings a plan.
 */
import { appAction } from '@/core/actions';
import { filledList, filledText, list, needed, record } from '@/core/shape';
import { widgetHeader, widgetLayout } from '@/widgets/frames/WidgetLayout';
import { widgetNode } from '@/widgets/pageShapes';

import { treatmentConcernItem } from '../concern';

/**
 * The needed marks build on each other: without concerns there is no data, and without data no
 * widget.
 */
export const treatmentConcerns = record({
  header: widgetHeader,
  layout: widgetLayout,
  data: needed(record({ heading: filledText, concerns: needed(filledList(treatmentConcernItem)) })),
});

export const concernPlan = record({ treatmentPlan: list(widgetNode), onMountEvents: list(appAction) });
