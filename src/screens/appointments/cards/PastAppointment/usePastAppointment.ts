import { imageUrl } from '@/config/origins';
import type { ICustomMaterialMenuProps } from '@/lumo/src/components/common/CustomMaterialMenu';

import type { IActions, IOnActionsClicked, IPastAppointmentProps } from './types';

function useGetMenu({ menu, menuItems = [] }: ICustomMaterialMenuProps): ICustomMaterialMenuProps {
  return {
    menu: { menuText: '', textStyle: {}, isIcon: false, iconUrl: '', ...menu },
    menuItems: menuItems.map(({ id, label, action }) => ({ id, label, action })),
  };
}

export function usePastAppointment({ data, actions, knowMoreInfo, ctaLabels, displayIA }: IPastAppointmentProps) {
  const isCompleted = data?.appointmentDetails?.rescheduledAllowed !== true;
  const isDisplayIA = (isCompleted ? displayIA?.forBookAgain : displayIA?.forReschedule) ?? false;
  const ctaLabel = (isCompleted ? ctaLabels?.ctaApptCompletedLabel : ctaLabels?.ctaApptNotCompletedLabel) ?? '';

  function tell(action: keyof IActions, extra?: Partial<IOnActionsClicked>): void {
    if (data) actions?.[action]?.({ ...data, ...extra, isDisplayIA });
  }

  const knowMore = { id: '1', label: 'Know More', action: () => tell('onKnowMoreClicked', { knowMoreInfo, ctaLabel }) };
  const bookAgain = { id: '2', label: 'Book Again', action: () => tell('onBookAgainClicked') };
  const menu = useGetMenu({
    menu: { isIcon: true, iconUrl: imageUrl('more') },
    menuItems: isCompleted && data?.appointmentDetails?.bookingAllowed ? [knowMore, bookAgain] : [knowMore],
  });

  return {
    state: { menu },
    actions: { handleOnCtaClick: (extra?: Partial<IOnActionsClicked>) => tell('onCTAClicked', extra) },
  };
}
