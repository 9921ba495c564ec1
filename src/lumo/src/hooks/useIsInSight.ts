import { useIsInFront } from '@/utils/useIsInFront';

import { useIsScreenInFront } from '../components/common/AppModal/useIsScreenInFront';

/** False while another screen covers this one, or another app the phone: what moves by itself rests then. */
export function useIsInSight(): boolean {
  const isAppInFront = useIsInFront();
  return useIsScreenInFront() && isAppInFront;
}
