import { act, render, screen } from '@testing-library/react-native';
import type { VideoPlayer } from 'expo-video';

import { type IPlatformVideoProps, PlatformVideo } from './PlatformVideo';

let player: VideoPlayer;
jest.mock('expo-video', () => {
  const { useVideoPlayer } = jest.requireActual<typeof import('expo-video')>('expo-video');
  return {
    VideoView: 'VideoView',
    useVideoPlayer: (...input: Parameters<typeof useVideoPlayer>) => (player = useVideoPlayer(...input)),
  };
});

test('the phone’s player does what it is told, and tells what it does', async () => {
  const on = {
    onReadyForDisplay: jest.fn(),
    onLoad: jest.fn(),
    onProgress: jest.fn(),
    onBuffer: jest.fn(),
    onEnd: jest.fn(),
  };
  const props: IPlatformVideoProps = {
    uri: 'a.mp4',
    isPaused: true,
    isMuted: true,
    isRepeated: false,
    fit: 'cover',
    ...on,
  };
  const { rerender } = await render(<PlatformVideo {...props} />);
  expect(player).toMatchObject({ playing: false, muted: true, loop: false });
  await rerender(<PlatformVideo {...props} isPaused={false} isMuted={false} isRepeated />);
  expect(player).toMatchObject({ playing: true, muted: false, loop: true });

  await act(() => player.emit('statusChange', { status: 'loading' }));
  expect(on.onBuffer).not.toHaveBeenCalled();
});
