import { createPhone } from '@testing/phone';

const about = { email: 'asha@example.com', productId: '1001', productSKU: 'ZV1001' };
const review = { ...about, author: 'Asha', reviewTitle: 'Fine', reviewMessage: 'Works', reviewRating: 4 };
const question = { ...about, name: 'Asha', questionBody: 'Does it foam' };

test.each([
  ['review', { ...review, reviewMessage: ' ' }],
  ['review', { ...review, reviewRating: 6 }],
  ['review', { ...review, productSKU: 'ZV0' }],
  ['question', { ...question, email: 'asha' }],
  ['question', { ...question, productId: '' }],
])('a %s like %j is refused', async (kind, body) => {
  expect(await createPhone().ask('POST', `product/${kind}`, body)).toMatchObject({ status: 400 });
});

test('the sizes of a product share a review, and nobody gets to see its address', async () => {
  const { ask } = createPhone();
  await ask('POST', 'product/review', review);
  const page = JSON.stringify(await ask('GET', 'page/ruro/v2/product/onion-shampoo-400-ml'));
  expect(page).toContain('"body":"Works"');
  expect(page).not.toContain(about.email);
});
