/*
 * Checks that the settings of a production build, or of one with a back end, lead to the service
 * that rejects.
 */
import { createChatService } from './chatService';
import { createChatStandIn } from './standIn';

jest.mock('./standIn');

const { EXPO_PUBLIC_ENV = '', EXPO_PUBLIC_API_ORIGIN = '' } = process.env;
afterAll(() => void Object.assign(process.env, { EXPO_PUBLIC_ENV, EXPO_PUBLIC_API_ORIGIN }));

test.each([{ EXPO_PUBLIC_ENV: 'PRODUCTION' }, { EXPO_PUBLIC_API_ORIGIN: 'https://api.example.com' }])(
  'a build with %j opens no stand-in, and its start-up rejects',
  async (settings) => {
    Object.assign(process.env, { EXPO_PUBLIC_ENV: 'STAGING', EXPO_PUBLIC_API_ORIGIN: '' }, settings);
    const start = createChatService('').init({ appId: 'app', region: 'in', autoEstablishSocketConnection: true });
    await expect(start).rejects.toThrow('lacks');
    expect(createChatStandIn).not.toHaveBeenCalled();
  },
);
