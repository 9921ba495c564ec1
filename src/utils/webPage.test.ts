/*
 * Compares whole addresses: an old "t" stays beside the new one, "%20" is rewritten as "+", and
 * the fragment keeps its place.
 */
import { appendSearchParamsToURL } from './webPage';

test.each([
  [
    'https://a.example/x?t=old&q=a%20b#top',
    { t: 'a b&c', isApp: true },
    'https://a.example/x?t=old&q=a+b&t=a+b%26c&isApp=true#top',
  ],
  ['https://a.example/x?', {}, 'https://a.example/x'],
  ['/habit', { t: 'a' }, undefined],
  ['', { t: 'a' }, undefined],
])('%s with %j', (url, params, expected) => {
  expect(appendSearchParamsToURL(url, params)).toBe(expected);
});
