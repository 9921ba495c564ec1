import { createPhone } from '@testing/phone';

const HOME = { fullName: 'Arjun Rao', address: '12 Baner Road', pincode: '411045', state: 'Maharashtra' };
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
  ['799001', { data: { city: '', toastText: 'Delivery in 6 to 8 days' } }],
  ['', { data: { toastText: expect.any(String) } }],
  ['999999', { isError: true }],
  ['56010', { isError: true }],
])('the pincode %s leads to %j', async (pincode, answer) => {
  expect(await createPhone().ask('GET', `utility/v2/pincode?pincode=${pincode}`)).toMatchObject(answer);
});

test.each([{ phoneNumber: '5000000000' }, { phoneNumber: '90000' }, { state: 'Mahar' }, { state: '' }])(
  'an address with %j is refused',
  async (fault) => {
    const { ask, logIn } = createPhone();
    await logIn('9000000000');
    expect(await ask('PUT', 'address/V2', { ...HOME, ...fault })).toMatchObject({ status: 400 });
  },
);

test.each([
  [{ fullName: 'Meera K Menon' }, { fullName: 'Meera K Menon', firstName: 'Meera K', lastName: 'Menon' }],
  [
    { firstName: 'Meenu', lastName: '' },
    { fullName: 'Meenu', firstName: 'Meenu', lastName: '.' },
  ],
])('an edit with %j renames the address, in this back end alone', async (name, renamed) => {
  const [phone, other] = [createPhone(), createPhone()];
  await Promise.all([phone.logIn('9000000000'), other.logIn('9000000000')]);
  expect(await phone.ask('POST', 'address/V2', { id: '88121', ...name })).toMatchObject({
    data: { address: [renamed, {}] },
  });
  expect(await other.ask('GET', 'address/V2')).toMatchObject({ data: { address: [{ fullName: 'Meera Nair' }, {}] } });
});

test('the partner’s addresses stand in for an empty book, until one is saved', async () => {
  const { ask, logIn } = createPhone();
  await logIn('9000000120');
  const list = async (asksPartner: boolean) =>
    (await ask('GET', `address/V2?goKwikAddressesEnabled=${asksPartner}`)).data;
  expect(await list(false)).toMatchObject({ address: [] });
  const { address } = (await list(true)) as { address: object[] };
  expect(address).toHaveLength(2);
  await ask('PUT', 'address/V2', address[0]);
  expect(await list(true)).toMatchObject({ ifAddressesPoweredByGokwik: false, address: [{ id: expect.any(String) }] });
});
