/*
 * Sends one upload per case to a fresh backend and checks only the status: a picture passes
 * without a token, a foreign token is not found, and parts that aren't named pictures are refused.
 */
import { createBackend } from '../../app.ts';

const photo = (name: string, type = 'image/jpeg') => new File(['pixels'], name, { type });

test.each([
  ['a photo without a token', '', photo('crown.jpg'), 200],
  ['the token of somebody else', 'schedule-DA-20418', photo('crown.jpg'), 404],
  ['a text', '', '[object Object]', 400],
  ['a file without a name', '', photo('blob'), 400],
  ['a file that is no picture', '', photo('notes.txt', 'text/plain'), 400],
])('an upload of %s', async (_, token, part, status) => {
  const body = new FormData();
  body.append('files', part);
  // No content type is set, because `Request` derives it from the form data together with the
  // boundary.
  const request = new Request(`http://stand.in/portal/consult/v2/upload-images?scheduleToken=${token}`, {
    method: 'POST',
    body,
  });
  expect((await createBackend({ brand: 'ZV' }).fetch(request)).status).toBe(status);
});
