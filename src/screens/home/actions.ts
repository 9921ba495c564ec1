import type { IActionTable } from '@/actions/actionTable';

import { startContactSync } from './contact-sync/startContactSync';

export const actions: IActionTable = { SYNC_CONTACTS: startContactSync };
