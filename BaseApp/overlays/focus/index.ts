export { FocusOverlay } from './FocusOverlay';
