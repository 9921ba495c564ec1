/*
 * Decides what a press on a list entry does and puts a rating into an action or an entry. An
 * action that comes with the entry wins over the built-in one, and inputs are never changed, only
 * copied.
 */
import { isPlainObject } from 'es-toolkit';

import { pathTo } from '@/core/navigation/pathTo';

import { summaryPage } from '../consultation/summaryPage';
import type { ConsultationListItem } from '../shell/data/consultationList';
import { SO_ROUTES } from '../shell/routeNames';
import type { SOCta } from '../shell/soCta';

export const activeEntryCta = ({ id, ctaAction }: ConsultationListItem): SOCta =>
  ctaAction ?? {
    action: 'APP_NAV',
    actionData: pathTo(SO_ROUTES.PATIENT_CONSULTATION, { consultationId: id, source: 'consultationList' }),
  };

export const closedEntryCta = ({ id, ctaAction }: ConsultationListItem): SOCta =>
  ctaAction ?? { action: 'APP_NAV', actionData: summaryPage(id) };

/** The back end's action that stores a rating, with this rating in its body. */
export function ratingCtaFor(cta: SOCta, rating: number): SOCta {
  // An action whose body is not an object comes back as it is, the very same object.
  const body = cta.actionData?.endpointBody;
  return isPlainObject(body) ? { ...cta, actionData: { ...cta.actionData, endpointBody: { ...body, rating } } } : cta;
}

/**
 * The rest of `ratingCta` is kept, its action included, so the entry can be rated again.
 */
export const withRating = (entry: ConsultationListItem, rating: number): ConsultationListItem => ({
  ...entry,
  ratingCta: { ...entry.ratingCta, rating, rated: true },
});
