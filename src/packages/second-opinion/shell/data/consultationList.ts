import type { ICallOptions } from '@/core/http';
import {
  address,
  filledText,
  flag,
  identifier,
  isoTime,
  list,
  needed,
  number,
  openRecord,
  orElse,
  record,
  type Shaped,
  text,
} from '@/core/shape';

import { soCta } from '../soCta';
import { getSO, required } from './soClient';

const listItem = record({
  id: needed(identifier),
  doctor_name: text,
  doctor_img: address,
  created_at: isoTime,
  ctaText: filledText,
  ctaAction: soCta,
  ratingCta: openRecord({
    ctaAction: soCta,
    rating: number,
    rated: flag,
    entryPoint: filledText,
    feedback: openRecord({ ctaAction: soCta }),
  }),
});
export type ConsultationListItem = Shaped<typeof listItem>;

export const consultationList = record({
  groupedConsultations: needed(record({ active: orElse(list(listItem), []), closed: orElse(list(listItem), []) })),
});

export const getVirtualConsultations = async (userId: string, options?: ICallOptions) => ({
  data: required(consultationList((await getSO('so/consultations', { userId }, options)).data)),
});
