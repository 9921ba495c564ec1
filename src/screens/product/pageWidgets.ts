import { isPlainObject } from 'es-toolkit';

import GenericCTAGrid from '@/lumo/src/components/common/GenericCTAGrid';
import Section from '@/lumo/src/components/common/Section';
import { ContactSyncLazyList } from '@/shared/home/ContactSyncLazyList';
import { InfoBannerContainer } from '@/shared/home/InfoBannerContainer';
import { MediaBannerWithCTA } from '@/shared/home/MediaBannerWithCTA';
import CategoryPallette from '@/widgets/common/CategoryPallette';
import GridMapper from '@/widgets/common/GridMapper';
import SliderMapper from '@/widgets/common/SliderMapper';
import { fromDataEntry } from '@/widgets/runtime';
import type { IPageWidgets, IWidgetTable } from '@/widgets/widgetTable';

/** Widgets that product pages share with other pages. */
const CommonWidgetMap: IWidgetTable = {
  CAROUSEL_MEDIA_BANNERS: fromDataEntry(() => MediaBannerWithCTA),
  CATEGORY_PALLETTE: fromDataEntry(() => CategoryPallette),
  GENERIC_CTA_GRID: fromDataEntry(
    () => GenericCTAGrid,
    ({ data }) => data,
  ),
  GRID: fromDataEntry(() => GridMapper),
  SECTION: fromDataEntry(() => Section),
  SLIDER: fromDataEntry(
    () => SliderMapper,
    ({ data }) => isPlainObject(data) && { ...data, data: data.sliderData },
  ),
};

/** The views of product pages. A page looks here first, then among the widgets that all pages know. */
const PDPWidgetMap: IWidgetTable = {
  CONTACT_LIST_LAZY: fromDataEntry(() => ContactSyncLazyList),
  INFO_BANNER: fromDataEntry(() => InfoBannerContainer),
};

export const pageWidgets: IPageWidgets = { CommonWidgetMap, PDPWidgetMap };
