import { type IActionTable, lazyAction } from '@/actions/actionTable';

export const actions: IActionTable = {
  SYNC_CONTACTS: lazyAction(() =>
    import('./contact-sync/startContactSync').then(({ startContactSync }) => startContactSync),
  ),
};
