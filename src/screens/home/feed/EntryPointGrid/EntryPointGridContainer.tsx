import { recordsOf } from '@/lumo/src/utils/serverData';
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
  return (
    <WidgetLayout {...layout}>
      <WidgetLayout.Header {...header} />
      <EntryPointGrid items={recordsOf(data?.items)} handleClick={handleClick} />
    </WidgetLayout>
  );
}
