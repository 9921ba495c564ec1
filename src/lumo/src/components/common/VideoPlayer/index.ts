export { type IVideoPlayerProps, VideoPlayer as default } from './VideoPlayer';
export { type IVideoWrapperProps, VideoWrapper } from './VideoWrapper';
