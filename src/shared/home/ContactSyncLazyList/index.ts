export { ContactLazyListShell } from './ContactLazyListShell';
export { ContactSyncLazyList, ContactSyncLazyList as ContactSyncLazyListContainer } from './ContactSyncLazyList';
