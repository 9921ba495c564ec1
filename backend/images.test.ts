import { createBackend } from './app.ts';

const backend = createBackend({ brand: 'ZV', log: () => {} });
const ask = (path: string) => backend.fetch(new Request(`http://stand.in/images/${path}`));

test.each([
  ['update.svg', 480, 400],
  ['update.svg?tr=w-200', 200, 167],
  ['update.svg?tr=h-90,w-1080', 1080, 900],
  ['update.svg?tr=w-0', 480, 400],
  ['update.svg?tr=w-1"onload="x', 480, 400],
  ['products/hair/onion-shampoo.svg?tr=w-400', 400, 400],
  ['categories/hair.svg', 312, 408],
  ['testimonials/priya-menon.svg?tr=w-300', 300, 300],
])('%s is %d wide and %d high', async (path, width, height) => {
  const answer = await ask(path);
  expect(answer.headers.get('content-type')).toBe('image/svg+xml');
  expect(await answer.text()).toContain(`<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" `);
});

test.each([
  ['broken.svg', 500],
  ['unknown.svg', 404],
  ['toString.svg', 404],
  ['products/unknown/oil.svg', 404],
  ['categories/unknown.svg', 404],
  ['testimonials/toString.svg', 404],
])('%s answers %d', async (path, status) => {
  expect((await ask(path)).status).toBe(status);
});

test('a product’s name is text, whatever it holds', async () => {
  const picture = await (await ask(`products/hair/${encodeURIComponent('<script>-&-"oil"')}.svg`)).text();
  expect(picture).toContain('&lt;script&gt;');
  expect(picture).toContain('&amp;');
  expect(picture).not.toContain('<script');
});
