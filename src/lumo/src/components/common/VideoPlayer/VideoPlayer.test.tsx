/*
 * Checks the player together with its provider, while a mock takes the place of the platform's
 * video. The mock records the props it was last given and draws nothing, so a test plays the
 * phone's part by calling `video.onEnd()` or `video.onError()` and then reads `video.isPaused`,
 * the jumps in `mockSeek` or what is on the screen. Time is faked, because the overlay and the
 * pause at the end both depend on timers.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { noop } from 'es-toolkit';
import { Text } from 'react-native';

import VideoPlayer, { type IVideoPlayerProps } from '.';
import type { IPlatformVideoProps } from './PlatformVideo';
import { HIDE_OVERLAY_TIMEOUT, type IVideoConfig } from './videoConfig';
import { useVideoPlayerContext, VideoPlayerProvider } from './VideoPlayerProvider';

/** What the player last asked of the platform's video, and where it jumped to. */
let video: IPlatformVideoProps;
/**
 * The prefix `mock` lets the factory below read it, since jest lifts `jest.mock` above the
 * imports.
 */
const mockSeek = jest.fn();
jest.mock('./PlatformVideo', () => ({
  PlatformVideo(props: IPlatformVideoProps) {
    // Renewed on each render. Read `video` afresh after each step, as a copy taken earlier would
    // hold old props and callbacks.
    video = props;
    jest.requireActual<typeof import('react')>('react').useImperativeHandle(props.ref, () => ({ seek: mockSeek }), []);
    return null;
  },
}));

beforeEach(() => {
  jest.useFakeTimers();
  mockSeek.mockClear();
});
afterEach(() => jest.useRealTimers());

/**
 * Stands for a button that the host puts beside the player: it shares the sound with it through
 * the context alone.
 */
const SoundOfHost = () => {
  const [{ isMuted }, { toggleMute }] = useVideoPlayerContext();
  return <Text onPress={toggleMute}>{isMuted ? 'Silent' : 'Loud'}</Text>;
};

interface Props extends IVideoPlayerProps {
  config?: IVideoConfig;
}
const Host = ({ config, ...player }: Props) => (
  <VideoPlayerProvider config={config}>
    <VideoPlayer uri="https://a.example/serum.mp4" {...player} />
    <SoundOfHost />
  </VideoPlayerProvider>
);

/**
 * Runs the timers that fall due inside `act`, so that the state they change is on the screen
 * before the next check.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const press = (label: string) => fireEvent.press(screen.getByLabelText(label));
/**
 * Gives null when neither button is there, which means that the overlay is hidden.
 */
const button = () =>
  screen.queryByLabelText('Play video') ? 'play' : screen.queryByLabelText('Pause video') && 'pause';

test('the buttons show while paused, and for a moment while playing', async () => {
  const onPress = jest.fn();
  await render(<Host onPress={onPress} />);
  expect([video.isPaused, button()]).toEqual([true, 'play']);

  await press('Play video');
  expect([video.isPaused, button()]).toEqual([false, 'pause']);
  await pass(HIDE_OVERLAY_TIMEOUT);
  expect(button()).toBeNull();

  await press('Video');
  expect(button()).toBe('pause');
  await press('Video');
  expect(button()).toBeNull();
  // The two touches of the video count. The press on the play button in between doesn't reach the
  // host.
  expect(onPress).toHaveBeenCalledTimes(2);
});

test('it loads until there is a picture, and again whenever it waits for more', async () => {
  await render(<Host />);
  const isLoading = () => !!screen.queryByLabelText('Loading video');
  expect(isLoading()).toBe(true);
  await act(() => video.onReadyForDisplay());
  expect(isLoading()).toBe(false);
  await act(() => video.onBuffer(true));
  expect(isLoading()).toBe(true);
});

// The failure takes the place of the ring. Trying again mounts the video anew and marks it as not
// loaded, which brings the ring back.
test('one that fails says so, and loads anew when it is tried again', async () => {
  await render(<Host />);
  await act(() => video.onError());
  expect(screen.queryByLabelText('Loading video')).toBeNull();
  await fireEvent.press(screen.getByText('Try again'));
  expect(screen.queryByText('Try again')).toBeNull();
  screen.getByLabelText('Loading video');
});

// Both cases jump to the start. Only the one without a loop is then paused.
test.each([
  [false, true],
  [true, false],
])('at its end a video with loop %s rewinds; paused: %s', async (loop, isPaused) => {
  await render(<Host config={{ autoPlay: true, loop }} />);
  await act(() => video.onEnd());
  expect(mockSeek).toHaveBeenCalledWith(0);
  // The same 400 ms that the player waits before it pauses. It keeps that number to itself, so the
  // two have to be changed together.
  await pass(400);
  expect(video.isPaused).toBe(isPaused);
});

test('a slide that is left stops, also when it comes back at once', async () => {
  const slide = (isActive: boolean) => <Host config={{ autoPlay: isActive }} forceEnd={!isActive} />;
  const { rerender } = await render(slide(true));
  await rerender(slide(false));
  expect(mockSeek).toHaveBeenCalledWith(0);
  // The pause falls due 400 ms after the jump to the start. At 100 ms, when the slide comes back,
  // it is still ahead, and 300 ms later it takes effect although the slide is active again.
  await pass(100);
  await rerender(slide(true));
  expect(video.isPaused).toBe(false);
  await pass(300);
  expect(video.isPaused).toBe(true);
});

test('a video rests while another screen covers it, and then plays on', async () => {
  const page = (isFocused: boolean) => (
    <NavigationContext value={{ isFocused: () => isFocused, addListener: () => noop } as never}>
      <Host config={{ autoPlay: true }} />
    </NavigationContext>
  );
  const { rerender } = await render(page(true));
  const pauses = [video.isPaused];
  for (const isFocused of [false, true]) {
    await rerender(page(isFocused));
    pauses.push(video.isPaused);
  }
  expect(pauses).toEqual([false, true, false]);
});

test('a full-screen video that is ended stays where it is, for good', async () => {
  const config = { autoPlay: true, from: 'FullScreenVideo' };
  const { rerender } = await render(<Host config={config} />);
  await rerender(<Host config={config} forceEnd />);
  expect(video.isPaused).toBe(true);
  // This time the end comes from the video itself, and even that must not send it back to the
  // start.
  await act(() => video.onEnd());
  expect(mockSeek).not.toHaveBeenCalled();
});

// The player draws its button only if the host neither hides it nor brings an icon of its own.
test.each<[IVideoConfig, boolean]>([
  [{}, true],
  [{ hideMuteOption: true }, false],
  [{ customSoundIcon: true, hideMuteOption: false }, false],
])('%j: a sound button of its own: %s', async (config, hasButton) => {
  await render(<Host config={config} />);
  expect(!!screen.queryByLabelText('Turn sound on')).toBe(hasButton);
  // With or without that button, the host's own control works: one press takes the video from
  // muted to loud.
  await fireEvent.press(screen.getByText('Silent'));
  expect(video.isMuted).toBe(false);
});

test('the progress bar is empty until the length is known', async () => {
  await render(<Host config={{ showStaticProgressBar: true }} />);
  const filled = () => screen.getByTestId('videoProgress').children[0];
  // The length is still 0 here, and a division by it would give no usable width. Once it is 4
  // seconds, 1 second played makes 25%.
  await act(() => video.onProgress(1));
  expect(filled()).toHaveStyle({ width: '0%' });
  await act(() => video.onLoad(4));
  await act(() => video.onProgress(1));
  expect(filled()).toHaveStyle({ width: '25%' });
});

test('without an address there is nothing, and without a provider it is a mistake', async () => {
  await render(
    <VideoPlayerProvider>
      <VideoPlayer uri="" />
    </VideoPlayerProvider>,
  );
  expect(screen.toJSON()).toBeNull();

  // React logs an error that is thrown while rendering, which would only clutter the output here.
  // The player asks for its context before it looks at the address, so it throws even without a
  // `uri`.
  jest.spyOn(console, 'error').mockImplementation();
  await expect(render(<VideoPlayer />)).rejects.toThrow(
    'useVideoPlayerContext must be used within a VideoPlayerProvider',
  );
});
