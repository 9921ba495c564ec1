/*
 * Checks the slideshow and the video screen inside a real stack navigator, with other screens
 * beneath them so that closing has somewhere to go. The platform's video and zoom views are
 * replaced by plain host elements, whose props show what each was told to do. Reported events are
 * read with takeEvents, and other effects through mock functions and the current route.
 */
import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { takeEvents } from '@testing/events';

import { installActions } from '@/actions/actionTable';
import { ZV_LIGHT_THEME } from '@/lumo/src/theme';
import { Share } from '@/platform/share';
import { EVENT_MAP } from '@/utils/analytics';

import { FullScreenVideo } from './FullScreenVideo';
import { ImageSlideShowScreen } from './ImageSlideShowScreen';

// With a string as its component React renders a host element of that type, which ofType can find
// along with its props.
jest.mock('@/lumo/src/components/common/VideoPlayer/PlatformVideo', () => ({ PlatformVideo: 'Video' }));
jest.mock('@likashefqet/react-native-image-zoom', () => ({ Zoomable: 'Zoomable', ZOOM_TYPE: { ZOOM_IN: 'ZOOM_IN' } }));

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef<ParamListBase>();
const Blank = () => null;

/**
 * Starts with three routes on the stack, so Product lies directly beneath the screen under test.
 * Cart is registered but not opened, ready for the test that covers the video.
 */
const open = (name: string, params: object) =>
  render(
    <NavigationContainer
      ref={navigation}
      initialState={{ routes: [{ name: 'Root' }, { name: 'Product' }, { name, params }] }}
    >
      <Stack.Navigator>
        {['Root', 'Product', 'Cart'].map((blank) => (
          <Stack.Screen key={blank} name={blank} component={Blank} />
        ))}
        <Stack.Screen name="Slides" component={ImageSlideShowScreen} />
        <Stack.Screen name="Video" component={FullScreenVideo} />
      </Stack.Navigator>
    </NavigationContainer>,
  );

const ofType = (type: string) => screen.container.queryAll((view) => view.type === type)[0]!;

describe('the slideshow', () => {
  const url = 'https://images.example/a.png';
  // The two lists differ in length, so a counter that ends in /3 must follow the slides and not
  // the single picture.
  const MEDIA = { firstFoldImages: [url], firstFoldContent: [{ url }, { url }, { url }], fromScreen: 'PDP' };
  const list = () => screen.container.queryAll(({ props }) => props.pagingEnabled)[0]!;

  // From PDP the new index is passed on and closing switches scroll analytics on; from Cart
  // neither callback may be called.
  test.each([
    ['PDP', [[2]], [[true]]],
    ['Cart', [], []],
  ])('opened from %s, it counts the slides and reports %j', async (fromScreen, slides, closings) => {
    const operations = { onGallerySlideChange: jest.fn(), setScrollAnalytics: jest.fn() };
    await open('Slides', { ...MEDIA, ...operations, fromScreen, activeImageIndex: 1 });
    expect(screen.getByText('2/3')).toBeVisible();
    // Two window widths along is index 2, which the counter shows as 3/3.
    const contentOffset = { x: 2 * ZV_LIGHT_THEME.DIMENSION.window.width };
    await fireEvent.scroll(list(), { nativeEvent: { contentOffset, contentSize: {}, layoutMeasurement: {} } });
    expect(screen.getByText('3/3')).toBeVisible();
    await fireEvent.press(screen.getByLabelText('Close'));
    expect(operations.onGallerySlideChange.mock.calls).toEqual(slides);
    expect(operations.setScrollAnalytics.mock.calls).toEqual(closings);
  });

  test('it works without its operations, and never starts beyond its last slide', async () => {
    // Index 9 is beyond the three slides, so the last one is expected. The string in place of a
    // callback has to be dropped by the parameter reader: as fromScreen is PDP, calling it would
    // throw before the screen could close.
    await open('Slides', { ...MEDIA, activeImageIndex: 9, setScrollAnalytics: 'from a link' });
    expect(screen.getByText('3/3')).toBeVisible();
    await fireEvent.press(screen.getByLabelText('Close'));
    expect(navigation.getCurrentRoute()?.name).toBe('Product');
  });

  test('it shows the slides of a product that lacks its list of pictures', async () => {
    // Without the pictures the screen falls back to firstFoldContent, and without an index it
    // starts at the first slide.
    await open('Slides', { ...MEDIA, firstFoldImages: undefined });
    expect(screen.getByText('1/3')).toBeVisible();
  });

  test('a zoomed picture takes the drags until it is back at its size', async () => {
    await open('Slides', MEDIA);
    // The pair says whether the list may scroll and whether the picture may be panned. Just one of
    // them should hold at a time, or a single drag would move both.
    const whoDrags = () => [list().props.scrollEnabled, ofType('Zoomable').props.isPanEnabled];
    await fireEvent(ofType('Zoomable'), 'doubleTap', 'ZOOM_IN');
    // A reset that ends with false leaves the drags with the picture; the one that ends with true
    // gives them back to the list.
    await fireEvent(ofType('Zoomable'), 'resetAnimationEnd', false);
    expect(whoDrags()).toEqual([false, true]);
    await fireEvent(ofType('Zoomable'), 'resetAnimationEnd', true);
    expect(whoDrags()).toEqual([true, false]);
  });
});

describe('the video', () => {
  const VIDEO = { video: 'https://videos.example/a.mp4', source: 'Reels', shareLink: 'https://shop.example/a' };

  test('it plays with sound, is reported once, and can be muted, shared and closed', async () => {
    const share = jest.spyOn(Share, 'open').mockResolvedValue(true);
    // The label alone would bring up the button, so its absence shows that showCta: false wins.
    await open('Video', { ...VIDEO, showCta: false, buttonLabel: 'Buy' });
    expect(ofType('Video').props).toMatchObject({ isPaused: false, isMuted: false, isRepeated: true });
    expect(screen.queryByText('Buy')).toBeNull();
    // The page that led here has named no pictures for them.
    for (const name of ['Share', 'Turn sound off', 'Close'])
      expect(screen.getByLabelText(name).children).not.toHaveLength(0);
    await fireEvent.press(screen.getByLabelText('Turn sound off'));
    expect(ofType('Video').props.isMuted).toBe(true);
    await fireEvent.press(screen.getByLabelText('Share'));
    expect(share).toHaveBeenCalledWith({ title: 'Share Product', url: VIDEO.shareLink });
    await fireEvent.press(screen.getByLabelText('Close'));
    expect(navigation.getCurrentRoute()?.name).toBe('Product');
    // Compares the whole list of events, so it would also fail if the rerenders after muting had
    // reported the video a second time.
    expect(await takeEvents()).toEqual([[EVENT_MAP.VIDEO_PLAYED, { Source: 'Reels', Link: VIDEO.video }]]);
  });

  test('its button stops it, is reported and runs its action', async () => {
    const PROBE = jest.fn();
    // Installs an action under a name of the test's own, so the press can be followed through to a
    // mock.
    installActions({ PROBE });
    await open('Video', { ...VIDEO, buttonLabel: 'Buy', cta: { actionName: 'PROBE', params: { url: 'there' } } });
    await fireEvent.press(screen.getByText('Buy'));
    // Looks for one event among several, as the start of the video has been reported too.
    expect(await takeEvents()).toContainEqual([EVENT_MAP.CTA_CLICKED, { Text: 'Buy', Source: 'Reels', Link: 'there' }]);
    expect(PROBE).toHaveBeenCalledTimes(1);
    expect(ofType('Video').props.isPaused).toBe(true);
  });

  test('once covered it stays stopped', async () => {
    await open('Video', VIDEO);
    // Covering the screen blurs it but leaves it mounted beneath. Going back therefore returns to
    // the same component, whose isOver is still true.
    await act(() => navigation.navigate('Cart'));
    await act(() => navigation.goBack());
    expect(ofType('Video').props).toMatchObject({ isPaused: true, isRepeated: false });
  });
});
