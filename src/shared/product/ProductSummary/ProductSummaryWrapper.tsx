import { textsOf } from '@/lumo/src/utils/serverData';
import { HeaderWidget, type IHeaderWidgetProps } from '@/widgets/frames/WidgetLayout';

import { ProductSummary } from './ProductSummary';

interface IProductSummaryWrapperProps {
  data?: readonly string[] | null;
  header?: IHeaderWidgetProps | null;
}

/** The summary under a title of its own. */
export function ProductSummaryWrapper({ data, header }: IProductSummaryWrapperProps) {
  if (textsOf(data).length === 0) return null;
  return (
    <>
      <HeaderWidget {...header} />
      <ProductSummary data={data} />
    </>
  );
}
