import { amount } from '@/core/shape';
import PaginatedSlider from '@/lumo/src/components/common/PaginatedSlider';
import { mappedSizesInNumber, useTheme } from '@/lumo/src/theme';
import WidgetLayout from '@/widgets/frames/WidgetLayout';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { CARD_WIDTH } from './ActivityCard';
import { ActivityCardRenderItem } from './ActivityCardRenderItem';
import { activityCardList } from './shape';

/** A row of things to do beside the day's tasks. It needs nothing of its page. */
export const ActivityCardList = behindShape(activityCardList, ActivityCardListView);

function ActivityCardListView({ data, header, layout }: WidgetProps<typeof activityCardList>) {
  const { SIZE } = useTheme().DLS;
  if (!data?.length) return null;
  return (
    <WidgetLayout {...layout}>
      <WidgetLayout.Header {...header} />
      <PaginatedSlider
        hasSpaceAround
        data={data}
        slideWidth={mappedSizesInNumber(amount(data[0]?.itemStylesConfig?.container?.width) ?? CARD_WIDTH)}
        spacing={SIZE[2]}
        renderItem={({ item, index }) => <ActivityCardRenderItem item={item} index={index} />}
      />
    </WidgetLayout>
  );
}
