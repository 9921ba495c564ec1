/*
 * Drives the community's routes through phones that share one backend, so that what one phone
 * posts can be read back by another. Each test makes a new backend with `twoCustomers`, which
 * keeps posts and likes of one test out of the next. Two phones log in and the third stays a
 * guest, which lets the tests compare the giver, another customer and somebody unknown.
 */
import { createPhone } from '../../../../testing/phone.ts';
import { createBackend } from '../../../app.ts';
import { MEERA, ROHAN } from '../../../data/people.ts';

const ASKED = { title: 'Is it my shampoo?', category: 'hair', questionBody: 'It began with a new one.' };

async function twoCustomers() {
  const backend = createBackend({ brand: 'ZV' });
  const [meera, rohan, guest] = [createPhone(backend), createPhone(backend), createPhone(backend)];
  await meera.logIn(MEERA.phoneNumber);
  await rohan.logIn(ROHAN.phoneNumber);
  return { meera, rohan, guest };
}

// A phone's paths begin at "/portal/".
const so = (path: string) => `../so/${path}`;

// Meera's own like is left out of the count she gets, so she reads 4 while Rohan reads 5. Two
// equal wishes raise his count by one, not two, and taking the like back brings it to 4. The
// guest's like gets a 200 but moves neither number.
test('a like stays as wished, and counts for everybody but its giver; a guest’s is taken, and counts for nobody', async () => {
  const { meera, rohan, guest } = await twoCustomers();
  const expectCount = async (phone: typeof meera, likeCount: number) =>
    expect((await phone.ask('GET', so('questions/101'))).data).toMatchObject({ question: { meta: { likeCount } } });
  const like = { id: 101, type: 1, isLiked: true };
  expect((await guest.ask('POST', so('likes'), like)).status).toBe(200);
  expect((await meera.ask('POST', so('likes'), { ...like, type: 5 })).status).toBe(404);
  // The second from another phone, which doesn't know of the first.
  for (const wish of [like, like]) await meera.ask('POST', so('likes'), wish);
  await expectCount(meera, 4);
  await expectCount(rohan, 5);
  await meera.ask('POST', so('likes'), { ...like, isLiked: false });
  await expectCount(rohan, 4);
});

test("a question that keeps the form's rules is its asker's alone", async () => {
  const { meera, rohan } = await twoCustomers();
  // Each fault spoils one field of an otherwise valid question: a title of one space, a category
  // outside the form's options, and a body without a value.
  for (const fault of [{ title: ' ' }, { category: 'cars' }, { questionBody: undefined }]) {
    expect((await meera.ask('POST', so('questions'), { ...ASKED, ...fault })).status).toBe(400);
  }
  await meera.ask('POST', so('questions'), ASKED);
  expect((await meera.ask('GET', so('questions/mine'))).data).toMatchObject({ questions: [ASKED], pages: 1 });
  expect((await rohan.ask('GET', so('questions/mine'))).data).toEqual({ questions: [], pages: 0 });
});

test('what a deleted customer has asked and replied stays, without the name', async () => {
  const { meera, guest } = await twoCustomers();
  await meera.ask('POST', so('questions'), ASKED);
  await meera.ask('POST', so('questions/101/answers'), { body: 'It helped.' });
  const read = async () =>
    JSON.stringify([await guest.ask('GET', so('questions')), await guest.ask('GET', so('questions/101'))]);
  // Shows that the name is there before the deletion. Without this, the last expectation would
  // also pass if names never appeared.
  expect(await read()).toContain('Meera');
  await meera.ask('POST', 'user/v2');
  const pages = await read();
  for (const words of [ASKED.title, 'It helped.']) expect(pages).toContain(words);
  expect(pages).not.toContain('Meera');
});
