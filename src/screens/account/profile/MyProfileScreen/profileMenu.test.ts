import { fillEntry } from './profileMenu';

const FACTS = { firstName: 'Meera', lastName: '$&', phoneNumber: '9000000000', walletPoints: '1,510' };

test.each([
  [{ title: 'Hi #{firstName} #{lastName}' }, {}, { title: 'Hi Meera $&' }],
  [{ title: '#{firstName} #{firstName}' }, {}, { title: 'Meera #{firstName}' }],
  [{ subtitle: '#{phoneNumber} ₹#{walletPoints}', identifier: 'WALLET' }, {}, { subtitle: '9000000000 ₹1,510' }],
  [{ subtitle: '₹#{walletPoints}', identifier: 'WALLET' }, { walletPoints: '' }, { subtitle: '' }],
  [{ subtitle: '₹#{walletPoints}' }, { walletPoints: '' }, { subtitle: '₹' }],
])('%j with %j reads %j', (entry, facts, filled) => {
  expect(fillEntry({ title: '', subtitle: '', action: '', ...entry }, { ...FACTS, ...facts })).toMatchObject(filled);
});
