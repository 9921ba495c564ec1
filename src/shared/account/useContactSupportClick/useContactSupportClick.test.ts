import { renderHook, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { useContactSupportClick } from '.';

test.each([
  ['WHATSAPP', /^whatsapp:/],
  ['EMAIL', /^mailto:/],
])('%s opens its app, and an unknown kind none', async (kind, link) => {
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  const open = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
  const { result } = await renderHook(useContactSupportClick);
  result.current.onContactSupportClick('FAX');
  result.current.onContactSupportClick(kind);
  await waitFor(() => expect(open.mock.calls).toEqual([[expect.stringMatching(link)]]));
});
