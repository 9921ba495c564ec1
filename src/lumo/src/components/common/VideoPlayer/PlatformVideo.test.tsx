import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { VideoPlayer } from 'expo-video';

import { PlatformVideo } from './PlatformVideo';

let player: VideoPlayer;
jest.mock('expo-video', () => {
  const { useVideoPlayer } = jest.requireActual<typeof import('expo-video')>('expo-video');
  return {
    VideoView: 'VideoView',
    useVideoPlayer: (...input: Parameters<typeof useVideoPlayer>) => (player = useVideoPlayer(...input)),
  };
});

const on = {
  onReadyForDisplay: jest.fn(),
  onLoad: jest.fn(),
  onProgress: jest.fn(),
  onBuffer: jest.fn(),
  onEnd: jest.fn(),
};
const video = { uri: 'a.mp4', isPaused: true, isMuted: true, isRepeated: false, fit: 'cover', ...on } as const;

test('the phone’s player does what it is told', async () => {
  const { rerender } = await render(<PlatformVideo {...video} />);
  expect(player).toMatchObject({ playing: false, muted: true, loop: false });
  await rerender(<PlatformVideo {...video} isPaused={false} isMuted={false} isRepeated />);
  expect(player).toMatchObject({ playing: true, muted: false, loop: true });
});

test('it buffers only after the first picture; before that it loads', async () => {
  await render(<PlatformVideo {...video} />);
  const wait = () => act(() => player.emit('statusChange', { status: 'loading' }));
  await wait();
  expect(on.onBuffer).not.toHaveBeenCalled();

  await fireEvent(screen.root!.queryAll(({ type }) => type === 'VideoView')[0]!, 'firstFrameRender');
  expect(on.onReadyForDisplay).toHaveBeenCalled();
  await wait();
  expect(on.onBuffer).toHaveBeenCalledWith(true);
});
