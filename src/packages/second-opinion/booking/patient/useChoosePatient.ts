import { useIsFocused } from '@react-navigation/native';
import { useIsMutating } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { pathTo } from '@/core/navigation/pathTo';
import type { IScreenProps } from '@/navigation/routeTable';
import { useNextTry, usePageInFront } from '@/session/changes';

import { SO_EVENT_NAMES } from '../../shell/analytics/eventNames';
import { trackEvent } from '../../shell/analytics/useAnalytics';
import { type IPatient, useListPatients } from '../../shell/data/patients';
import { SO_ROUTES } from '../../shell/routeNames';
import { getConfig, useDynamicConfigStore } from '../../shell/stores/useDynamicConfigStore';
import { useActions } from '../../shell/useActions';
import { readBookingParams } from '../bookingParams';

const SOURCE = 'ChoosePatient';

export function useChoosePatient({ route, navigation }: IScreenProps) {
  const params = readBookingParams(route.params);
  const { doctorId = '', formId = 'consult' } = params;
  const { genericActionHandler, genericCtaHandler } = useActions();
  const cta = useDynamicConfigStore(getConfig)?.screenConfigs?.choosePatient?.cta;
  const [{ data, isLoading, isFetching, isError }, { refetch }] = useListPatients();
  // What is still being sent may be a form about one of them.
  const isOutdated = useIsMutating() > 0 || isFetching || isError;

  // Whoever was saved last leads the list, and is chosen on the return from the form. No other change of the list takes
  // a choice away, or the consultation would be about somebody else.
  const [choice, setChoice] = useState<{ id: IPatient['id']; listBeforeForm?: typeof data }>();
  const isStanding = !choice?.listBeforeForm || choice.listBeforeForm === data;
  const selectedPatient = (isStanding && data?.find(({ id }) => id === choice?.id)) || data?.[0];

  const hasOpenedForm = useRef(false);
  function handleNewFormClick(defaultValues: object = {}): void {
    hasOpenedForm.current = true;
    setChoice(choice && { ...choice, listBeforeForm: data });
    genericActionHandler({
      actionName: 'APP_NAV',
      params: { ...params, ...pathTo(SO_ROUTES.GENERIC_FORM, { defaultValues }) },
    });
  }

  useEffect(() => trackEvent(SO_EVENT_NAMES.FORM_VIEWED, { state: 'Details' }), []);

  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) void refetch();
  }, [isFocused, refetch]);

  // Whoever misses the patient they have just added would add them again.
  usePageInFront(() => refetch(), isFetching);
  useNextTry(isError && data !== undefined, refetch);

  // Whoever has backed out of the form must not be sent into it again.
  const openForm = useEffectEvent(() => handleNewFormClick());
  const hasNobody = data?.length === 0;
  useEffect(() => {
    if (hasNobody && isFocused && !hasOpenedForm.current) openForm();
  }, [hasNobody, isFocused]);

  return {
    data,
    isLoading,
    isOutdated,
    hasFailed: isError && !data,
    refetch,
    selectedPatient,
    setSelectedPatient: ({ id }: IPatient) => setChoice({ id }),
    handleNewFormClick,
    handleFormEditClick: (patient: IPatient): void => {
      if (isOutdated) return void (isError && !isFetching && refetch());
      trackEvent(SO_EVENT_NAMES.FORM_VIEWED, { state: 'Edit' });
      handleNewFormClick(patient);
    },
    handleSuccess: (): void => {
      if (!selectedPatient || !navigation.isFocused()) return;
      const chosen = { doctorId, patientId: selectedPatient.id };
      const offer = pathTo(SO_ROUTES.START_CONSULTATION, { ...chosen, source: SOURCE });
      if (cta) genericCtaHandler({ ...cta, actionData: { ...cta.actionData, ...chosen } }, SOURCE);
      else genericActionHandler({ actionName: 'APP_NAV', params: offer });
      trackEvent('Form Submit', { formId });
    },
  };
}
