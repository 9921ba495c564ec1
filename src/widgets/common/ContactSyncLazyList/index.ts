export { ContactLazyListShell } from './ContactLazyListShell';
export { ContactSyncLazyList as default } from './ContactSyncLazyList';
