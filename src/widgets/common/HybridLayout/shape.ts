/*
 * Joins the header, layout and grid shapes into the one that types HybridLayoutContainer's view.
 */
import { record } from '@/core/shape';
import { hybridLayout } from '@/lumo/src/components/common/HybridLayout';

import { widgetHeader, widgetLayout } from '../../frames/WidgetLayout';

export const hybridLayoutWidget = record({ header: widgetHeader, layout: widgetLayout, data: hybridLayout });
