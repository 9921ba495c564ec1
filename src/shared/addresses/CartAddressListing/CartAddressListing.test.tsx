/*
 * Logs both callbacks in one array, so their order is checked as well as their number. `isVisible`
 * stays true throughout, which keeps the backdrop there for the second press.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { CartAddressListing } from '.';

jest.useFakeTimers();

test('Save reports before it closes; the backdrop only closes', async () => {
  const called: string[] = [];
  const actions = { onSaveAddressClicked: () => void called.push('save'), onClose: () => void called.push('close') };
  await render(<CartAddressListing isVisible data={[{ id: '1' }]} actions={actions} />);
  await fireEvent.press(await screen.findByTestId('saveButton'));
  await fireEvent.press(screen.getByTestId('backdrop'));
  expect(called).toEqual(['save', 'close', 'close']);
});
