import { EntryWidget } from '@/widgets/runtime/ProductDynamicPage/EntryWidget';
import type { IWidgetEntry, IWidgetView } from '@/widgets/types';

interface IPageEntryProps extends IWidgetEntry {
  view: IWidgetView;
}

/** A widget as it stands on a page that keeps its widgets' data apart. The other properties are its entry. */
export const PageEntry = ({ view, ...entry }: IPageEntryProps) => (
  <EntryWidget view={view} node={{}} entry={entry} index={0} page={{ pageName: 'PDP' }} />
);
