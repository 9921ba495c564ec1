import { pathTo } from '@/core/navigation/pathTo';

import type { DoctorItem } from '../shell/data/expertShapes';
import { SO_ROUTES } from '../shell/routeNames';
import type { SOCta } from '../shell/soCta';
import { useActions } from '../shell/useActions';

type BlockItem = Pick<SOCta, 'action' | 'actionData'>;

/** Each gives the press handler for an item of a list of experts. */
export function useExpertPresses() {
  const { genericCtaHandler } = useActions();

  function pressesOf(label: string) {
    return ({ action, actionData }: BlockItem = {}) =>
      (): void => {
        if (action && actionData) genericCtaHandler({ action, actionData, label });
      };
  }

  function openExpert({ id, cardClickPath }: DoctorItem): void {
    genericCtaHandler(cardClickPath ?? { action: 'APP_NAV', actionData: pathTo(SO_ROUTES.PROFILE, { doctorId: id }) });
  }

  return {
    onBannerPress: pressesOf('ExpertsBanner'),
    onCarouselPress: pressesOf('ExpertsCarousel'),
    onGridPress: pressesOf('ExpertsGrid'),
    onHybridLayoutPress: pressesOf('ExpertsHybridLayout'),
    onExpertCardPress: (expert: DoctorItem) => () => openExpert(expert),
    onExpertCardActionPress: (cta: SOCta) => () => genericCtaHandler(cta),
  };
}
