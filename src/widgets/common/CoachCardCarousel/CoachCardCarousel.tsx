import WidgetLayout, { type IHeaderWidgetProps, type IWidgetLayoutProps } from '../../frames/WidgetLayout';
import CommonCardCarousel from '../CommonCardCarousel';
import { CoachCardCarouselAppshell } from './CoachCardCarouselAppshell';
import { CoachCardRenderItem } from './CoachCardRenderItem';
import { type ICoachCards, useCoachCardCarousel } from './useCoachCardCarousel';

interface IWidget extends ICoachCards {
  header?: IHeaderWidgetProps | null;
  layout?: IWidgetLayoutProps | null;
}

export interface ICoachCardCarouselProps extends IWidget {
  /** The same record, from pages that keep the data of their widgets apart. */
  widgetData?: IWidget | null;
}

/** Cards of the customer's coaches, fetched once the page lets them. */
export function CoachCardCarousel({ widgetData, ...props }: ICoachCardCarouselProps) {
  const widget = widgetData ?? props;
  const { loading, coachCards } = useCoachCardCarousel(widget).state;
  if (loading) return <CoachCardCarouselAppshell />;
  if (coachCards.length === 0) return null;
  return (
    <WidgetLayout {...widget.layout}>
      <WidgetLayout.Header {...widget.header} />
      <CommonCardCarousel data={coachCards} Component={CoachCardRenderItem} />
    </WidgetLayout>
  );
}

CoachCardCarousel.context = ['disableFetch'];
