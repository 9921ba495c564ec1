/*
 * Reads a URL from the widget's entry, hands it to the hook and draws the page that comes back as
 * widgets within the product page.
 */
import { filledText, needed, record } from '@/core/shape';
import { ContactLazyListShell } from '@/shared/home/ContactSyncLazyList';
import { createContainer } from '@/shared/product/createContainer';
import { ProductDynamicPage } from '@/widgets/runtime';
import { getPageWidgets } from '@/widgets/widgetTable';

import { useContactSyncSkelton } from './useContactSyncSkelton';

const PAGE = { pageName: 'PDP' } as const;

/**
 * Each level is needed, so the render function can read data.apiConfig.url without checks.
 */
const entry = record({ data: needed(record({ apiConfig: needed(record({ url: needed(filledText) })) })) });

/** A page inside the page, on the customer's friends. It is personal and slow, so it comes by itself. */
export const ContactSyncLazySkelton = createContainer(
  { identifier: 'CONTACT_SYNC_LAZY_SKELTON', isFlat: true, data: entry },
  ({ data: { data } }) => <NestedPage url={data.apiConfig.url} />,
);

function NestedPage({ url }: { url: string }) {
  const { page, isDone } = useContactSyncSkelton(url);
  // A page at hand is drawn whatever isDone says. Without one, the shell stands in until the
  // attempt is done, and then nothing.
  if (!page) return isDone ? null : <ContactLazyListShell />;
  return (
    <ProductDynamicPage
      widgets={page.widgets}
      widgetsData={page.widgetData}
      pageWidgets={getPageWidgets('PDPWidgetMap')}
      page={PAGE}
    />
  );
}
