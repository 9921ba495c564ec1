/*
 * Checks the address a picture is loaded from, then what is drawn as loads fail, and last how the
 * platform image's props are carried over. Failures are played by firing the view's error event,
 * so nothing is loaded. Three of them bring up the default picture or the fallback, and a new
 * AskedAt moment starts the count afresh.
 */
import { fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { AskedAt, nextMoment } from '@/core/answers';

import OptimizedImage, { type IOptimizedImageProps, useModifiedUrl, type ViewWidth } from '.';

const HOST = 'https://images.example.com';

// Setting "tr" replaces the first one where it stands and drops the rest, so "tr=w-600&b=1&tr=h-2"
// at SMALL becomes "tr=w-200&b=1". Only the exact value "1" for "tl" leaves an address alone.
// Parsing trims the spaces around an address and refuses one without a scheme.
test.each<[string, ViewWidth | undefined, string | undefined]>([
  [`${HOST}/a.png`, 'FULL', `${HOST}/a.png?tr=w-1080`],
  [`${HOST}/a.png?b=1`, undefined, `${HOST}/a.png?b=1&tr=w-800`],
  [`${HOST}/a.png?tr=w-600&b=1&tr=h-2`, 'SMALL', `${HOST}/a.png?tr=w-200&b=1`],
  [`${HOST}/a.png?tl=1`, 'HALF', `${HOST}/a.png?tl=1`],
  [`${HOST}/a.png?tl=true`, 'HALF', `${HOST}/a.png?tl=true&tr=w-600`],
  [`  ${HOST}/a.png \n`, 'THIRD', `${HOST}/a.png?tr=w-400`],
  ['data:image/png;base64,iVBORw0KGgo=', 'FULL', 'data:image/png;base64,iVBORw0KGgo='],
  ['file:///photos/1.jpg', 'FULL', 'file:///photos/1.jpg'],
  ['images.example.com/a.png', 'FULL', undefined],
  ['/a.png', 'FULL', undefined],
  ['', 'FULL', undefined],
])('%s at %s is loaded from %s', async (address, viewWidth, expected) => {
  const { result } = await renderHook(() => useModifiedUrl(address, viewWidth));
  expect(result.current).toBe(expected);
});

const image = () => screen.getByTestId('picture');
/**
 * The drawn view carries its source as a list, even for a single picture.
 */
const shownAddress = () => image().props.source[0].uri;
const draw = (props: IOptimizedImageProps) => <OptimizedImage testID="picture" {...props} />;

test('a picture that never loads is tried three times and ends on the default picture, for good', async () => {
  const onError = jest.fn();
  await render(draw({ source: { uri: `${HOST}/a.png` }, onError }));
  // The address stays the same for all three tries, as only the key of the view changes between
  // them.
  for (const failures of [1, 2, 3]) {
    expect(shownAddress()).toBe(`${HOST}/a.png?tr=w-800`);
    await fireEvent(image(), 'error', { nativeEvent: { error: 'not found' } });
    expect(onError).toHaveBeenCalledTimes(failures);
  }
  const defaultPicture = image().props.source;
  expect(defaultPicture).toHaveLength(1);
  expect(defaultPicture).not.toEqual([expect.objectContaining({ uri: expect.stringContaining(HOST) })]);

  // This failure is the default picture's own. The caller still hears of it, but the count stays
  // at 3.
  await fireEvent(image(), 'error', { nativeEvent: { error: 'not found' } });
  expect(onError).toHaveBeenCalledTimes(4);
  // A new address alone doesn't start the count again, so b.png isn't even tried.
  await screen.rerender(draw({ source: { uri: `${HOST}/b.png` } }));
  expect(image().props.source).toEqual(defaultPicture);
});

test('a picture that a bad line has kept away is loaded with the next answer of its page', async () => {
  // Each call takes a new moment, so drawing the page again passes for its next answer.
  const page = () => <AskedAt value={nextMoment()}>{draw({ source: { uri: `${HOST}/a.png` } })}</AskedAt>;
  await render(page());
  const address = shownAddress();
  for (let tries = 3; tries > 0; tries -= 1) await fireEvent(image(), 'error', { nativeEvent: { error: 'offline' } });
  expect(shownAddress()).not.toBe(address);
  await screen.rerender(page());
  expect(shownAddress()).toBe(address);
});

test.each([undefined, `${HOST}/gone.png`])('what stands in for a picture that is missing: %s', async (uri) => {
  await render(draw({ source: { uri }, fallback: <Text>×</Text> }));
  // Without an address the fallback is there from the first draw; with one it has to wait for the
  // third failure.
  for (let tries = uri ? 3 : 0; tries > 0; tries -= 1) {
    expect(screen.queryByText('×')).toBeNull();
    await fireEvent(image(), 'error', { nativeEvent: { error: 'no connection' } });
  }
  screen.getByText('×');
  expect(screen.queryByTestId('picture')).toBeNull();
});

test.each([undefined, null, {}, { uri: '' }, { uri: 'a.png' }])('nothing is drawn for %j', async (source) => {
  await render(draw({ source }));
  expect(screen.queryByTestId('picture')).toBeNull();
});

// A size in the source comes before the width and height props, and the style is laid over both: a
// height of 90 beside a styled 40 gives 40. A resizeMode prop likewise comes before a styled one.
test.each<[IOptimizedImageProps, object]>([
  [{}, { contentFit: 'cover' }],
  [{ resizeMode: 'stretch' }, { contentFit: 'fill' }],
  [{ style: { resizeMode: 'contain' } }, { contentFit: 'contain' }],
  [{ resizeMode: 'from the server' }, { contentFit: 'cover' }],
  [{ source: { uri: HOST, height: 90 }, style: { width: 50 } }, { style: { width: 50, height: 90 } }],
  [{ height: 90, style: { height: 40 } }, { style: { height: 40 } }],
])('%j works as on the platform image', async (props, expected) => {
  // The row's props come last, so a row with a source of its own replaces this one.
  await render(draw({ source: { uri: HOST }, ...props }));
  expect(image().props).toMatchObject(expected);
});
