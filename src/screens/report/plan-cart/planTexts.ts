import { useQuery } from '@tanstack/react-query';

import { API_URL } from '@/config/apiUrl';
import { fetchResource } from '@/core/http';
import { address, anyRecord, color, flag, list, record, type Shaped, table, text } from '@/core/shape';

const complianceTexts = record({ title: text, actionText: text, reactionText: text });

export const planTexts = record({
  showCrossUpShell: flag,
  crossUpSell: record({ title: text, subTitle: text }),
  /** The preview reads it. */
  prescriptionPreview: anyRecord,
  treatmentComplianceData: record({ completeConfig: complianceTexts, inCompleteConfig: complianceTexts }),
  /** By a product's `rxType`, in lower case. */
  productRemovedAlert: table(record({ text, backgroundColor: color, iconColor: color })),
  reasonsToBuy: list(record({ iconUrl: address, lineOne: text, lineTwo: text })),
});
export type IPlanTexts = Shaped<typeof planTexts>;

const NONE: IPlanTexts = {};

/** A plan can be bought without them, so a failure only leaves them out. */
export function usePlanTexts() {
  const { data, isPending } = useQuery({
    queryKey: ['plan-cart-texts'],
    queryFn: async () => planTexts((await fetchResource(API_URL.RX_CART_PAGE)).data) ?? NONE,
    staleTime: 0,
  });
  return { staticPrescriptionData: data ?? NONE, staticPrescriptionDataLoading: isPending };
}
