/*
 * Ties views shared with the home page to their product page identifiers. Some rows declare a
 * shape and so get known fields; others pass the entry's fields straight on to the view. Context
 * and actions are named per row, and a view that takes neither gets the data alone.
 */
import { amount, anyRecord, flag, list, record, text } from '@/core/shape';
import GenericCTAGrid from '@/lumo/src/components/common/GenericCTAGrid';
import Section, { section } from '@/lumo/src/components/common/Section';
import { ContactSyncLazyList } from '@/shared/home/ContactSyncLazyList';
import { InfoBannerContainer } from '@/shared/home/InfoBannerContainer';
import { MediaBannerWithCTA } from '@/shared/home/MediaBannerWithCTA';
import { createContainer } from '@/shared/product/createContainer';
import CategoryPallette from '@/widgets/common/CategoryPallette';
import GridMapper, { type IGridMapperProps } from '@/widgets/common/GridMapper';
import SliderMapper from '@/widgets/common/SliderMapper';

// The views of this file stand on the home page too. One whose row has no shape reads the entry's fields itself, and
// the two mappers take of the page what their cards declare.

export const SectionContainer = createContainer(
  {
    identifier: 'SECTION',
    isFlat: true,
    data: section,
    context: ['category', 'greetingMessage'],
    actions: ['onViewAll'],
  },
  ({ data, dynamicState, actions }) => <Section {...data} dynamicState={dynamicState} actions={actions} />,
);

/**
 * Each card is only required to be a record with a state; what the state holds is left open.
 */
export const GenericCTAGridContainer = createContainer(
  {
    identifier: 'GENERIC_CTA_GRID',
    data: record({ ctaCardData: list(record({ state: anyRecord })), analytics: anyRecord }),
    actions: ['onConsultCardClicked'],
  },
  ({ data, actions }) => <GenericCTAGrid {...data} actions={actions} />,
);

/**
 * The field names, with their spelling and capitals, are the keys looked up in the entry and also
 * the props spread into SliderMapper, so a rename here has to be made in both places.
 */
const slider = record({
  Slide: text,
  sliderData: list(anyRecord),
  isFullWidth: flag,
  noOfSlidesInView: amount,
  widthMultipier: amount,
  widgetId: text,
});

/**
 * SliderMapper takes its slides as data, so sliderData is renamed and the other fields are spread.
 */
export const SliderMapperContainer = createContainer(
  { identifier: 'SLIDER_MAPPER', data: slider, context: ['product', 'index'] },
  ({ data: { sliderData, ...row }, dynamicState }) => (
    <SliderMapper {...row} data={sliderData} dynamicState={dynamicState} />
  ),
);

/**
 * With no shape the fields have no known types, so the cast through object stands in for a check
 * the compiler can't make. As dynamicState comes last, it wins over a field of that name in the
 * entry.
 */
export const GridMapperContainer = createContainer(
  { identifier: 'GRID_MAPPER', isFlat: true, context: ['index'] },
  ({ data, dynamicState }) => <GridMapper {...({ ...data, dynamicState } as object as IGridMapperProps)} />,
);

export const MediaBannerWithCTAContainer = createContainer(
  { identifier: 'MEDIA_BANNER_WITH_CTA', isFlat: true },
  ({ data }) => <MediaBannerWithCTA {...data} />,
);

/**
 * The only row here with actions but neither a shape nor context.
 */
export const CategoryPalletteContainer = createContainer(
  { identifier: 'CATEGORY_PALLETTE', isFlat: true, actions: ['onGenericAction', 'onHomeCategoryCardClick'] },
  ({ data, actions }) => <CategoryPallette {...data} actions={actions} />,
);

export const ContactSyncLazyListContainer = createContainer(
  { identifier: 'CONTACT_LIST_LAZY', isFlat: true },
  ({ data }) => <ContactSyncLazyList {...data} />,
);

export const InfoBannerContainerWrapper = createContainer({ identifier: 'INFO_BANNER', isFlat: true }, ({ data }) => (
  <InfoBannerContainer {...data} />
));
