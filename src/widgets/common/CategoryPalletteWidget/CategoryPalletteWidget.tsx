import { useGenericActions } from '@/actions';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import WidgetLayout, { type IHeaderWidgetProps, type IWidgetLayoutProps } from '../../frames/WidgetLayout';
import CategoryPallette, { type ICategoryPalletteProps } from '../CategoryPallette';

export interface ICategoryPalletteWidgetProps {
  widgetData?:
    | (Pick<ICategoryPalletteProps, 'data' | 'config'> & {
        header?: IHeaderWidgetProps | null;
        layout?: IWidgetLayoutProps | null;
      })
    | null;
}

const onHomeCategoryCardClick = (Category: string) =>
  analytics.trigger(EVENT_MAP.HOME_CATEGORY_CARD_CLICKED, { Category });

/** The palette in the frame that pages give their widgets. The frame has the title. */
export function CategoryPalletteWidget({ widgetData }: ICategoryPalletteWidgetProps) {
  const { handleGenericAction } = useGenericActions();
  const { header, layout, ...palette } = widgetData ?? {};
  return (
    <WidgetLayout {...layout}>
      <WidgetLayout.Header {...header} />
      <CategoryPallette {...palette} actions={{ onHomeCategoryCardClick, onGenericAction: handleGenericAction }} />
    </WidgetLayout>
  );
}
