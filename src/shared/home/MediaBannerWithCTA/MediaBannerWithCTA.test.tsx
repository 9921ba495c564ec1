import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { takeEvents } from '@testing/events';

import { useEventSwitch } from '@/actions';

import { MediaBannerWithCTA, type IMediaBannerWithCTAProps } from '.';
import { mediumOf } from './MediaBanner';
import { banner } from './shape';

jest.mock('@/actions');
jest.mock('@/lumo/src/components/common/VideoPlayer', () => ({ VideoWrapper: 'Video' }));
const onEventSwitch = jest.fn();
jest.mocked(useEventSwitch).mockReturnValue({ onEventSwitch });

const find = (type: string) => screen.container.queryAll((view) => view.type === type)[0]!;

beforeEach(() => {
  jest.useFakeTimers();
  onEventSwitch.mockClear();
});
afterEach(() => jest.useRealTimers());

test('each banner has its time, after a swipe anew, and plays only while it is in view', async () => {
  await render(
    <MediaBannerWithCTA
      data={[{ uri: 'https://a.example/1' }, { videoUri: 'https://a.example/2' }, { lottieUri: 'https://a.example/3' }]}
    />,
  );
  const playing = () => [!find('Video').props.state.isPaused, !!find('LottieView').props.autoPlay];
  const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
  expect(playing()).toEqual([false, false]);
  await wait(4000);
  expect(playing()).toEqual([true, false]);
  await wait(3000);
  const [list] = screen.container.queryAll(({ props }) => !!props.pagingEnabled);
  await fireEvent.scroll(list!, {
    nativeEvent: { contentOffset: { x: 9999 }, contentSize: {}, layoutMeasurement: {} },
  });
  expect(playing()).toEqual([false, true]);
  await wait(3999);
  expect(playing()).toEqual([false, true]);
  await wait(1);
  expect(playing()).toEqual([false, false]);
});

test.each<[string, Partial<IMediaBannerWithCTAProps>, unknown[] | undefined, unknown[]]>([
  [
    'without anything to do',
    { data: [{ id: 'a', uri: 'https://a.example/1' }] },
    undefined,
    ['CTA Clicked', { category: '', subcategory: '', source: ' banner', text: '', id: 'a', action: '' }],
  ],
  [
    'with an action and an event of its own',
    {
      optionalParams: { category: 'hair', source: 'home' },
      data: [
        {
          id: 'b',
          uri: 'https://a.example/1',
          cta: {
            ctaLabel: 'Buy',
            action: 'OPEN_PDP',
            actionData: { productKey: 'oil' },
            analytics: { eventName: 'Banner Clicked', eventData: { text: 'old', sku: '1' } },
          },
        },
      ],
    },
    ['OPEN_PDP', { productKey: 'oil' }],
    [
      'Banner Clicked',
      {
        category: 'hair',
        subcategory: '',
        source: 'home banner',
        text: 'Buy',
        sku: '1',
        id: 'b',
        action: 'OPEN_PDP',
        productKey: 'oil',
      },
    ],
  ],
])('a press on a banner %s', async (_, props, action, event) => {
  await render(<MediaBannerWithCTA {...props} />);
  await fireEvent.press(screen.getByRole('button'));
  expect(onEventSwitch.mock.calls).toEqual(action ? [action] : []);
  expect(await takeEvents()).toEqual([event]);
});

test.each([
  [{ uri: 'https://i', videoUri: 'https://v', lottieUri: 'https://l' }, 'image'],
  [{ videoUri: 'https://v', lottieUri: 'https://l' }, 'video'],
  [{ uri: 'nowhere', videoUri: 3, lottieUri: 'https://l' }, 'animation'],
  [{ uri: '' }, undefined],
])('of %j the %s shows', (sent, kind) => {
  expect(mediumOf(banner(sent)!)?.kind).toBe(kind);
});

test('a picture that takes its time has a spinner until it is there', async () => {
  await render(<MediaBannerWithCTA isLazy data={[{ uri: 'https://a.example/1' }]} />);
  expect(find('ActivityIndicator')).toBeDefined();
  const [image] = screen.container.queryAll(({ props }) => !!props.onLoad);
  await fireEvent(image!, 'load', { nativeEvent: {} });
  expect(find('ActivityIndicator')).toBeUndefined();
});
