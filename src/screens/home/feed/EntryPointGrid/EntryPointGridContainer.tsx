import { recordsOf, textOf } from '@/lumo/src/utils/serverData';
import WidgetLayout, { type IHeaderWidgetProps, type IWidgetLayoutProps } from '@/widgets/frames/WidgetLayout';

import { EntryPointGrid, type IEntryPoint } from './EntryPointGrid';
import { useEntryPointGrid } from './useEntryPointGrid';

interface IEntryPointGridContainerProps {
  layout?: IWidgetLayoutProps | null;
  header?: IHeaderWidgetProps | null;
  data?: { items?: readonly (IEntryPoint | null)[] | null } | null;
}

/** Ways into other parts of the app, under a title. */
export function EntryPointGridContainer({ layout, header, data }: IEntryPointGridContainerProps) {
  const { handleClick } = useEntryPointGrid();
  const items = recordsOf(data?.items).filter(({ title, subtitle }) => textOf(title) || textOf(subtitle));
  if (items.length === 0) return null;
  return (
    <WidgetLayout {...layout}>
      <WidgetLayout.Header {...header} />
      <EntryPointGrid items={items} handleClick={handleClick} />
    </WidgetLayout>
  );
}
