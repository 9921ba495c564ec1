import { useIsAppInFront } from '@/utils/useIsAppInFront';

import { useIsScreenInFront } from '../components/common/AppModal/useIsScreenInFront';

/** False while another screen covers this one, or another app the phone: what moves by itself rests then. */
export function useIsInSight(): boolean {
  const isAppInFront = useIsAppInFront();
  return useIsScreenInFront() && isAppInFront;
}
