export { FeedAppShell as default } from './FeedAppShell';
