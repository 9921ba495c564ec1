import { waitFor } from '@testing-library/react-native';
import { connectCore } from '@testing/connectCore';

import { API_URL } from '@/config/apiUrl';

import { postAndTell } from './postAndTell';

test('while one question is on its way, another one is sent at once, and the same one isn’t', async () => {
  const sent: unknown[] = [];
  const held = Promise.withResolvers<void>();
  connectCore({
    async fetch(input, init) {
      sent.push(await new Request(input, init).json());
      await held.promise;
      return Response.json({ status: true });
    },
  });
  const ask = (question: string) => postAndTell('question', API_URL.QUESTION_ADD, { question });
  const answers = Promise.all([ask('Does it foam'), ask('Does it foam'), ask('Is it safe')]);
  await waitFor(() => expect(sent).toEqual([{ question: 'Does it foam' }, { question: 'Is it safe' }]));
  held.resolve();
  expect(await answers).toEqual([true, true, true]);
});
