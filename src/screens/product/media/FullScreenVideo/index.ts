export { FullScreenVideo } from './FullScreenVideo';
