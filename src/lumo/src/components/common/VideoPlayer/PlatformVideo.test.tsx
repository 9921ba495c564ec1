/*
 * Checks that the phone's video component passes its props on to the expo-video player and the
 * player's events back to its callbacks. The mock keeps the library's own `useVideoPlayer` but
 * holds on to the player it returns, and puts a plain element in place of the view. The tests
 * render with shared base props, change some of them or send an event, and then look at the player
 * or the callbacks.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { VideoPlayer } from 'expo-video';
import { AppState, type AppStateStatus } from 'react-native';

import { PlatformVideo } from './PlatformVideo';

/**
 * Filled by the mocked hook during a render, so it can be read only after `render`.
 */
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
  onError: jest.fn(),
};
const video = { uri: 'a.mp4', isPaused: true, isMuted: true, isRepeated: false, fit: 'cover', ...on } as const;

test('the phone’s player does what it is told', async () => {
  const { rerender } = await render(<PlatformVideo {...video} />);
  expect(player).toMatchObject({ playing: false, muted: true, loop: false });
  await rerender(<PlatformVideo {...video} isPaused={false} isMuted={false} isRepeated />);
  expect(player).toMatchObject({ playing: true, muted: false, loop: true });
});

test.each([
  ['a playing video plays again', false, true],
  ['one that was paused meanwhile stays so', true, false],
])('back in the app, %s', async (_, isPaused, playing) => {
  // Plays the part of the phone's app state. `remove` really takes a listener out, so `turn`
  // reaches just those that the component still holds at that moment.
  const listeners = new Set<(state: AppStateStatus) => void>();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.add(listener);
    return { remove: () => void listeners.delete(listener) };
  });
  const turn = (state: AppStateStatus) => act(() => listeners.forEach((listener) => listener(state)));
  const { rerender } = await render(<PlatformVideo {...video} isPaused={false} />);

  // As the phone does when the app leaves the front.
  player.pause();
  await turn('background');
  expect(player.playing).toBe(false);
  // In the first case the props stay the same, so only the return to the front can start the
  // player again. In the second the pause has removed the listener, and "active" finds nobody to
  // call `play`.
  await rerender(<PlatformVideo {...video} isPaused={isPaused} />);
  await turn('active');
  expect(player.playing).toBe(playing);
});

// Heard means playing and with sound: playing but muted gives false, playing with sound gives
// true, and paused with sound gives false again.
test('only a video that is heard keeps the screen awake', async () => {
  const { rerender } = await render(<PlatformVideo {...video} isPaused={false} />);
  expect(player.keepScreenOnWhilePlaying).toBe(false);
  await rerender(<PlatformVideo {...video} isPaused={false} isMuted={false} />);
  expect(player.keepScreenOnWhilePlaying).toBe(true);
  await rerender(<PlatformVideo {...video} isMuted={false} />);
  expect(player.keepScreenOnWhilePlaying).toBe(false);
});

test('it buffers only after the first picture; before that it loads', async () => {
  await render(<PlatformVideo {...video} />);
  const wait = () => act(() => player.emit('statusChange', { status: 'loading' }));
  await wait();
  expect(on.onBuffer).not.toHaveBeenCalled();

  // The mocked view has no text or label, so it is found by its type. The event calls its
  // `onFirstFrameRender`, after which the same "loading" status counts as buffering.
  await fireEvent(screen.root!.queryAll(({ type }) => type === 'VideoView')[0]!, 'firstFrameRender');
  expect(on.onReadyForDisplay).toHaveBeenCalled();
  await wait();
  expect(on.onBuffer).toHaveBeenCalledWith(true);
});
