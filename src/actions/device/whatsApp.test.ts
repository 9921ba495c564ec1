import { Alert, Linking } from 'react-native';

import { useAppConfigStore } from '@/config/appConfig';

import { openWhatsAppChat } from '.';

const canOpen = jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
const open = jest.spyOn(Linking, 'openURL').mockResolvedValue();
const alert = jest.spyOn(Alert, 'alert').mockImplementation();

beforeEach(() => {
  jest.clearAllMocks();
  useAppConfigStore.setState({ appConfig: { whatsApp: { mobileNumber: '9000000000', message: 'Hello' } } });
});

test.each([
  ['9111111111', 'Order 5', 'Order 5', '9111111111'],
  ['+919111111111', '', 'Hello', '9000000000'],
  ['911 1111111', undefined, 'Hello', '9000000000'],
  [9111111111, 'Hi', 'Hi', '9000000000'],
  [undefined, '50% off & #1 on 5%20x', '50%25 off %26 %231 on 5%20x', '9000000000'],
])('a chat with %j about %j', async (number, message, text, phone) => {
  await openWhatsAppChat(number, message);
  expect(open.mock.calls).toEqual([[`whatsapp://send?text=${text}&phone=91${phone}`]]);
});

test('a configuration with other things in place of texts leaves the built-in ones', async () => {
  const whatsApp: object = { mobileNumber: ['9'], message: { text: 'Hello' } };
  useAppConfigStore.setState({ appConfig: { whatsApp } });
  await openWhatsAppChat();
  expect(open).toHaveBeenCalledWith(expect.stringMatching(/^whatsapp:\/\/send\?text=[^&]+&phone=91\d*$/));
});

test('the customer learns why no chat opens, and never in the phone’s own words', async () => {
  canOpen.mockResolvedValueOnce(false).mockRejectedValueOnce(new Error('Not allowed'));
  await openWhatsAppChat();
  await openWhatsAppChat();
  const reason = ['WhatsApp not Installed', 'Make sure Whatsapp installed on your device'];
  expect(alert.mock.calls).toEqual([reason, reason]);
  expect(open).not.toHaveBeenCalled();
});
