/*
 * Asks a back end for part of a video, without a server.
 */
import { createBackend } from './app.ts';

test('a video can be had in pieces, as phones ask for it', async () => {
  const headers = { range: 'bytes=0-99' };
  const request = new Request('http://stand.in/videos/hair-serum.mp4', { headers });
  const answer = await createBackend({ brand: 'ZV' }).fetch(request);
  expect(answer.status).toBe(206);
  expect(answer.headers.get('content-type')).toBe('video/mp4');
  // Both ends of a range count, so 0-99 is 100 bytes.
  expect((await answer.arrayBuffer()).byteLength).toBe(100);
});
