export { type IVideoPlayerProps, VideoPlayer as default } from './VideoPlayer';
export { VideoWrapper } from './VideoWrapper';
