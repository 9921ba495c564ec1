import { address, flag, list, needed, orElse, record, type Shaped, text } from '@/core/shape';

import { soCta } from '../soCta';
import { consultationPath, type Id } from './consultation';
import { getSO, required } from './soClient';

const menuOption = record({
  type: text,
  /** HTML. */
  text: orElse(text, ''),
  icon: address,
  showRightIcon: orElse(flag, true),
  cta: soCta,
  prescriptionData: record({ prescriptionPdfUrl: address, prescriptionUrl: address }),
});
export type ConsultationMenuOption = Shaped<typeof menuOption>;

export const consultationMenu = record({ options: needed(list(menuOption)) });

export const getConsultationMenuOptions = async (consultationId: Id, source?: string) => ({
  data: required(consultationMenu((await getSO(consultationPath(consultationId, '/menu'), { source })).data)),
});
