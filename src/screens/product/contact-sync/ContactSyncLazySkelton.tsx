import { filledText, needed, record } from '@/core/shape';
import { ContactLazyListShell } from '@/shared/home/ContactSyncLazyList';
import { PDPWidgetMap } from '@/shared/product/productPage';
import { behindShape, DynamicColumn, type WidgetProps } from '@/widgets/runtime';

import { useContactSyncSkelton } from './useContactSyncSkelton';

const PAGE = { pageName: 'PDP' } as const;

const skelton = record({ apiConfig: needed(record({ url: needed(filledText) })) });

/** A page inside the page, on the customer's friends. It is personal and slow, so it comes by itself. */
export const ContactSyncLazySkelton = behindShape(skelton, NestedPage);

function NestedPage({ apiConfig }: WidgetProps<typeof skelton>) {
  const { page, isDone } = useContactSyncSkelton(apiConfig.url);
  if (!page) return isDone ? null : <ContactLazyListShell />;
  return <DynamicColumn widgets={page.widgets} widgetsData={page.widgetData} pageWidgets={PDPWidgetMap} page={PAGE} />;
}
