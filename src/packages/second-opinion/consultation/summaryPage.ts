import { encoded } from '@/config/apiUrl';
import { SCREENS } from '@/core/navigation/screenNames';

import type { Id } from '../shell/data/consultation';

/** The action data that opens a consultation's summary on the web site. */
export const summaryPage = (consultationId: Id = '') => ({
  path: SCREENS.WEBPAGE,
  forLumo: true,
  url: `/consultation-summary/${encoded(consultationId)}?showMenu=true`,
  showHeader: false,
});
