/*
 * Picks the screen a photo link leads to: the upload when the appointment has its details,
 * otherwise the second-opinion screen with a warning to book first.
 */
import { SCREENS } from '@/core/navigation/screenNames';
import type { IExit } from '@/navigation/hooks';
import { type FutureAppointment, hasAppointmentDetails } from '@/stores/appointments';

import type { IVisitor } from '../useVisitor';

interface IKnowledge {
  visitor: IVisitor;
  isAnswered: boolean;
  appointment?: FutureAppointment;
}

/** None while the customer or their next appointment isn't known. */
export function uploadExit({ visitor, isAnswered, appointment }: IKnowledge): IExit | undefined {
  // Waiting comes first: before the answer, a missing appointment would pass for an unbooked one.
  if (!visitor.isKnown || !visitor.isLoggedIn || !isAnswered) return undefined;
  if (!appointment || !hasAppointmentDetails(appointment)) {
    const params = { screen: SCREENS.SECOND_OPINION };
    return { route: SCREENS.ROOT, params, warning: 'Please book an appointment first' };
  }
  const { category, scheduleToken } = appointment;
  return { route: SCREENS.UPLOAD_IMAGES, params: { category, scheduleToken } };
}
