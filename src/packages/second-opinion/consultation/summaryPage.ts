import { encoded } from '@/config/apiUrl';
import { pathTo } from '@/core/navigation/pathTo';
import { SCREENS } from '@/core/navigation/screenNames';

import type { Id } from '../shell/data/consultation';

/** The action data that opens a consultation's summary on the web site. */
export const summaryPage = (consultationId: Id = '') =>
  pathTo(SCREENS.WEBPAGE, {
    forLumo: true,
    url: `/consultation-summary/${encoded(consultationId)}?showMenu=true`,
    showHeader: false,
  });
