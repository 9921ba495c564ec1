import { useState } from 'react';

import {
  address,
  anyRecord,
  count,
  filledText,
  flag,
  identifier,
  record,
  type Shaped,
  table,
  text,
} from '@/core/shape';
import { useIsBehind } from '@/lumo/src/components/common/WaitingPage';
import { useFetch } from '@/widgets/data';

const apiConfig = record({
  identifier: text,
  url: text,
  queryKey: filledText,
  disabled: flag,
  cacheTime: count,
  params: anyRecord,
  headers: table(text),
  showToast: flag,
  showErrorToast: flag,
  triggerAnalytics: flag,
  analyticsEventName: text,
  analyticsData: anyRecord,
  retry: count,
  timeout: count,
});

export const treatmentConcernItem = record({ id: identifier, title: text, icon: address, apiConfig });
export type TreatmentConcernItem = Shaped<typeof treatmentConcernItem>;

/** The first of them until the customer chooses. A new list changes nothing, unless it comes after a skeleton. */
export function useActiveConcern(concerns: readonly TreatmentConcernItem[] = []) {
  const [activeConcern = concerns[0], choose] = useState(concerns[0]);
  const isBehind = useIsBehind();
  const [wasBehind, setWasBehind] = useState(isBehind);
  if (isBehind !== wasBehind) {
    setWasBehind(isBehind);
    if (wasBehind) choose(concerns[0]);
  }
  return [activeConcern, choose] as const;
}

interface IWish {
  /** The page doesn't want it fetched yet. */
  isHeldBack?: boolean;
  /** The answer as a list of widgets, which is another form of it than that of a card. */
  asWidgets?: boolean;
}

export function concernRequest(concern?: TreatmentConcernItem, { isHeldBack = false, asWidgets = false }: IWish = {}) {
  const { identifier: name = '', url = '', ...options } = concern?.apiConfig ?? {};
  const request = { queryKey: `identifier-${name}-${url}`, url, disabled: !url || isHeldBack, ...options };
  if (!asWidgets) return request;
  return { ...request, queryKey: `widgets-${request.queryKey}`, url: `${url.split('?')[0]}?widgetArray=true` };
}

/** What the back end has on one concern. The answers of the others stay at hand. */
export function useConcernAnswer(concern?: TreatmentConcernItem, wish?: IWish) {
  const { data, error, isFetching, refetch } = useFetch(concernRequest(concern, wish));
  const hasFailed = !data && !isFetching && error !== null;
  return {
    data,
    askedAt: data?.askedAt,
    error,
    isLoading: !data && isFetching,
    retry: hasFailed ? refetch : undefined,
  };
}
