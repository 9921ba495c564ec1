export { ContactSyncLoaderScreen } from './ContactSyncLoaderScreen';
