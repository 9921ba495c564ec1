export { ContactLazyListShell } from './ContactLazyListShell';
export { ContactSyncLazyList } from './ContactSyncLazyList';
