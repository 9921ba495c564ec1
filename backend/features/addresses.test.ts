import { createPhone } from '@testing/phone';

const HOME = { fullName: 'Arjun Rao', address: '12 Baner Road', pincode: '411045' };
const idsOf = (data: unknown) => (data as { address: { id: string }[] }).address.map(({ id }) => id);

test('an address book is changed only by its owner, and the parcels’ address is always one of it', async () => {
  const { ask, logIn } = createPhone();
  expect(await ask('GET', 'address/V2')).toMatchObject({ status: 401 });
  await logIn('9000000000');
  const [first = ''] = idsOf((await ask('GET', 'address/V2')).data);

  await logIn('9000000001');
  expect(await ask('POST', 'address/V2', { ...HOME, id: first })).toMatchObject({ status: 404 });
  expect(await ask('PUT', 'address/V2', { ...HOME, pincode: '999999' })).toMatchObject({ status: 400 });
  await ask('PUT', 'address/V2', HOME);
  const [older = '', newer = ''] = idsOf((await ask('PUT', 'address/V2', { ...HOME, address: '7 Link Road' })).data);
  expect(await ask('POST', 'address/set-default-address', { addressId: older })).toMatchObject({
    data: { defaultAddressId: older },
  });
  expect(await ask('POST', 'address/V2', { id: newer, address: '8 Link Road' })).toMatchObject({
    data: { selectedAddressId: older, address: [HOME, { ...HOME, address: '8 Link Road' }] },
  });
  expect(await ask('DELETE', 'address/V2', { addressId: older })).toMatchObject({
    data: { selectedAddressId: newer, address: [{ id: newer }] },
  });
});

test.each([
  ['560102', { data: { regionData: { region_id: 516, region_code: 'KA', city: 'Bengaluru', state: 'Karnataka' } } }],
  ['999999', { isError: true }],
  ['56010', { isError: true }],
])('the pincode %s leads to %j', async (pincode, answer) => {
  expect(await createPhone().ask('GET', `utility/v2/pincode?pincode=${pincode}`)).toMatchObject(answer);
});
