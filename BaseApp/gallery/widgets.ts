import type { IWidgetTable } from '@/widgets/widgetTable';

import { widgets as samples } from './long-page';

/** Only builds for developers and checks have the gallery. */
export const widgets: IWidgetTable = process.env.EXPO_PUBLIC_GALLERY ? samples : {};
