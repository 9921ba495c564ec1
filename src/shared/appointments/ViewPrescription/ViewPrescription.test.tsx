import { fireEvent, render, screen } from '@testing-library/react-native';

import { ViewPrescription } from '.';

const doctor = { name: 'Dr. Rao' };
const prescription = { referenceNo: 'RX7', medicines: [{ product_name: 'Minoxidil' }, { product_name: {} }] };

test.each([
  ['nested', { doctor, prescription }],
  ['flat', { ...doctor, ...prescription }],
])('a %s prescription is shown, downloaded and closed', async (_, prescriptionData) => {
  const onDownloadClick = jest.fn();
  await render(<ViewPrescription state={{ prescriptionData, callout: {} }} actions={{ onDownloadClick }} />);
  expect(screen.queryByTestId('consult-callout')).toBeNull();

  await fireEvent.press(screen.getByText('View'));
  for (const text of ['Dr. Rao', 'Ref no: RX7', 'Minoxidil']) expect(screen.getByText(text)).toBeOnTheScreen();
  for (const text of ['Symptoms', 'Place Order']) expect(screen.queryByText(text)).toBeNull();

  await fireEvent.press(screen.getByText('Download'));
  expect(onDownloadClick).toHaveBeenCalledTimes(1);
  await fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(screen.queryByText('Minoxidil')).toBeNull();
});

test('a page that can’t download the prescription doesn’t offer to', async () => {
  await render(<ViewPrescription state={{ prescriptionData: { doctor, prescription } }} />);
  await fireEvent.press(screen.getByText('View'));
  expect(screen.getByText('Minoxidil')).toBeOnTheScreen();
  expect(screen.queryByLabelText('Download the prescription')).toBeNull();
});
