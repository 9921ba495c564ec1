/*
 * Tests the way from raw payment entries to the rows that a page draws. The builders at the top
 * make raw entries and groups, which the engine's own readers turn into typed data before the code
 * under test sees them. The tables then check the rule for a single entry, the clearing out of
 * repeated and empty sections, and the whole page for an order and for a top-up. The last one
 * checks which row of a group is selected at first.
 */
import { paymentMethodEntry, paymentSections } from '@/shared/payments/engine';

import { getSelectedState } from './getSelectedState';
import { invalidatedSections } from './invalidatedSections';
import { filterMethodsOfCompoundSection, type IEligibility, isValidMethod } from './methodRules';
import { pageSections } from './pageSections';

/**
 * Visible and part of an order unless fields say otherwise. The fields are spread last, so a case
 * can also take a default away with undefined.
 */
const way = (method: string, fields = {}) => ({ method, shouldShow: true, paymentType: 'ORDER', ...fields });
const solo = (method: string, fields = {}) => way(method, { sectionType: 'solo', ...fields });
/**
 * A group gets no shouldShow of its own, which pageSections takes as shown, since it drops a
 * section only for false.
 */
const group = (method: string, methods: object[], fields = {}) => ({
  sectionType: 'compound',
  method,
  methods,
  ...fields,
});
/**
 * Serves both ways, as a price that is sent and as the price that a result should have.
 */
const costing = (amount: number) => ({ paymentData: { amount } });

const IN_3 = { minAmountLimit: 1000, maxAmountLimit: 5000 };
/**
 * The fraction and the word are there to show that only the leading whole number counts, so the
 * limits are 3000 and 50000.
 */
const EMI = { emi: { minimumAmount: '3000.99', maximumAmount: '50000 rupees' } };
const simpl = (simplBalance?: number) => ({ simplBnplData: { isSimplBnplEligible: true, simplBalance } });

// The columns are the code, fields of the entry, facts about the customer, and whether the row is
// offered. Rows are an order's by default, so 999 fails although parentAmount is 2000; the WALLET
// row of 2000 is judged by its parentAmount of '5001' and fails the limit of 5000.
test.each<[string, object, IEligibility, boolean]>([
  ['UPI', { shouldShow: undefined }, {}, false],
  ['UNHEARD_OF', {}, {}, true],
  ['PHONEPE_JUSPAY', {}, {}, false],
  ['PHONEPE_GOKWIK', {}, { appPresenceCheck: { isPhonePayPresent: true } }, true],
  ['GPAY_GOKWIK', {}, { appPresenceCheck: { isPhonePayPresent: true, isPaytmPresent: true } }, false],
  ['PAYTM_JUSPAY', {}, { appPresenceCheck: { isPaytmPresent: true } }, true],
  ['CRED', {}, {}, false],
  ['LAZYPAY', {}, simpl(), false],
  ['CASH_ON_DELIVERY', {}, { hideCod: true }, false],
  ['PARTIAL_COD', {}, { hideCod: true }, true],
  ['SIMPLPAYIN3', { ...IN_3, ...costing(1000) }, {}, true],
  ['SIMPLPAYIN3', { ...IN_3, ...costing(5000) }, {}, true],
  ['SIMPLPAYIN3', { ...IN_3, ...costing(999) }, { parentAmount: 2000 }, false],
  ['SIMPLPAYIN3', { ...IN_3, ...costing(2000), paymentType: 'WALLET' }, { parentAmount: '5001' }, false],
  ['SIMPLPAYIN3', { maxAmountLimit: 0, ...costing(10) }, {}, true],
  ['NO_COST_EMI', { ...EMI, ...costing(3000) }, {}, false],
  ['NO_COST_EMI', { ...EMI, ...costing(3000.5) }, {}, true],
  ['SNAPMINT', { ...EMI, ...costing(50_000) }, {}, false],
  ['SNAPMINT', { emi: { minimumAmount: 'none', maximumAmount: 0 }, ...costing(1) }, {}, true],
  ['SIMPL', costing(600), {}, false],
  ['SIMPL', costing(600), simpl(0), true],
  ['SIMPL', costing(600), simpl(600), true],
  ['SIMPL', costing(600), simpl(500), false],
  ['SIMPL', { paymentType: 'WALLET' }, { ...simpl(500), parentAmount: 100 }, false],
])('%s with %j for %j is offered: %s', (method, fields, facts, isOffered) => {
  expect(isValidMethod({ ...facts, data: paymentMethodEntry(way(method, fields))! })).toBe(isOffered);
});

// The columns are the title, the raw sections, the saved cards and the codes that remain. In the
// first case the solo UPI takes the code, so the group keeps only PAYZAPP, and that in turn
// removes the solo PAYZAPP below it.
test.each<[string, object[], unknown[], string[]]>([
  [
    'a code shows once',
    [solo('UPI'), group('APPS', [way('UPI'), way('PAYZAPP')]), solo('PAYZAPP')],
    [],
    ['UPI', 'PAYZAPP'],
  ],
  ['cards may repeat', [solo('CARD'), group('CARD', [way('CARD')], { isCard: true })], [{}], ['CARD', 'CARD']],
  ['no saved cards, no section for them', [group('CARD', [way('CARD')], { isCard: true }), {}], [], []],
  [
    'a hidden entry takes no code',
    [solo('NO_COST_EMI', { ...EMI, ...costing(10) }), solo('NO_COST_EMI')],
    [],
    ['NO_COST_EMI'],
  ],
  ['an emptied group goes', [group('BNPL', [way('LAZYPAY')])], [], []],
])('%s', (_, sent, savedCards, codes) => {
  const kept = invalidatedSections({ sections: paymentSections(sent), savedCards });
  // A group is told by the codes of its rows, not its own. One that was kept without rows would
  // give an empty string and fail the comparison with an empty list.
  expect(kept.map(({ method, methods }) => methods?.map((it) => it.method).join() ?? method)).toEqual(codes);
});

// The cast gets malformed values past the types. Both functions have to answer with an empty list
// instead of throwing.
test.each([null, 'UPI', { method: 'UPI' }, [null, {}]])('%j holds no way to pay', (value) => {
  expect(invalidatedSections({ sections: value as never })).toEqual([]);
  expect(filterMethodsOfCompoundSection({ methods: value as never })).toEqual([]);
});

describe('the sections of a page', () => {
  // The amounts tell where a price came from: 825.5 only from the card's key, 180 only from the
  // part paid ahead, 900 from the default key.
  const paymentInfo = {
    CART_AND_NET_BANKING: { totalAmount: 900, dynamicText: 'for all' },
    CARD: { totalAmount: 825.5, dynamicText: '75 off' },
    PARTIAL_COD: { totalAmount: 900, partialAmount: 180 },
  };
  // The UPI group brings an amount of 1 and a subtitle, so a test can see whether the cart's
  // values replaced them or they were left alone.
  const sent = [
    group('UPI', [way('UPI', costing(1))], { display: { subtitle: 'as sent' } }),
    group('CARD', [way('CARD', { paymentInfoKey: 'CARD' })], { isCard: true }),
    solo('CARD', { paymentInfoKey: 'CARD' }),
    solo('CRED'),
    solo('PARTIAL_COD', { paymentInfo: { paymentType: 'PART' } }),
    group('WALLETS', [way('PAYZAPP')], { shouldShow: false }),
  ];
  // The changes come last, so paymentType: undefined turns the order's page into a top-up's while
  // the cart's paymentInfo is still handed in.
  const page = (changes = {}) =>
    pageSections({
      sections: paymentSections(sent) ?? [],
      paymentType: 'Payment',
      paymentInfo,
      savedCards: [{}],
      isCredEligible: true,
      credSubText: 'coins',
      ...changes,
    });

  test('an order’s take amounts and texts from its cart', () => {
    // The length of the list is compared too, so the WALLETS group with shouldShow false must be
    // gone. The UPI group names no key, and its sent subtitle therefore becomes empty.
    expect(page().sections.map(({ data }) => data)).toMatchObject([
      { display: { subtitle: '' }, methods: [costing(900)] },
      { methods: [{ ...costing(825.5), display: { subtitle: '75 off' } }] },
      { ...costing(825.5), display: { subtitle: '75 off' } },
      { ...costing(900), innerDisplay: { title: 'coins' } },
      { method: 'PARTIAL_COD' },
    ]);
  });

  test('the UPI group pays the part ahead', () => {
    // The 180 is the cart's partialAmount, not the 900 of the whole, and the paymentInfo is the
    // one that the PARTIAL_COD row was sent with.
    expect(page().partialCodSections).toMatchObject([
      { data: { methods: [{ method: 'UPI', ...costing(180), paymentInfo: { paymentType: 'PART' } }] } },
    ]);
  });

  test.each([
    ['it is refused', { hidePartialCod: true }],
    ['the cart names no part', { paymentInfo: { CARD: paymentInfo.CARD } }],
    ['it is a top-up', { paymentType: undefined }],
  ])('there is no partial cash on delivery when %s', (_, changes) => {
    const { sections, partialCodSections } = page(changes);
    // Without sections for the part ahead, pageSections hides the PARTIAL_COD row as well, which
    // leaves CRED as the last one.
    expect([sections.at(-1)?.data.method, partialCodSections]).toEqual(['CRED', []]);
  });

  test('a top-up’s know nothing of the cart', () => {
    const asSent = { display: { subtitle: 'as sent' }, methods: [{ paymentData: { amount: 1 } }] };
    // The amount stays at 1 and the subtitle as it was sent, because prepareSections runs only for
    // an order.
    expect(page({ paymentType: undefined }).sections[0]?.data).toMatchObject(asSent);
  });

  const SAVED = group('CARD', [way('CARD')], { isCard: true });
  // Each expected text stands for one card row, in page order. A row for meal cards takes no
  // ordinary new card, so the saved cards' row goes on offering one beside it. In the last case
  // the key stands on the group, and its row has to inherit it to count as a meal card row.
  test.each<[string, object[], string[]]>([
    ['alone', [SAVED], ['saved or new']],
    ['with a new one below', [SAVED, solo('CARD')], ['saved', 'new']],
    ['with a new one in their group', [group('CARD', [way('CARD'), way('CARD')], { isCard: true })], ['saved', 'new']],
    ['with meal cards below', [SAVED, solo('CARD', { paymentInfoKey: 'SODEXO' })], ['saved or new', 'new']],
    [
      'with a group of them',
      [SAVED, group('CARD', [way('CARD')], { paymentInfoKey: 'SODEXO' })],
      ['saved or new', 'new'],
    ],
  ])('saved cards show once, and a new card of any kind has a row: %s', (_, cards, rows) => {
    const offers = page({ sections: paymentSections(cards) }).sections.flatMap(({ cardOffers }) => cardOffers);
    const wordsOf = (offer: (typeof offers)[number]) => [offer.savedCards && 'saved', offer.newCard && 'new'];
    expect(offers.map((offer) => wordsOf(offer).filter(Boolean).join(' or '))).toEqual(rows);
  });
});

// With neither saved cards nor a choice, a card group whose card method is at index zero starts at
// 1. A selectedSelectionIndex of 2 gives 3 there, and a group without a chevron gives -1.
test.each([
  [{}, 0],
  [{ isCard: true, isCardMethodAtIndexZero: true }, 1],
  [{ isCard: true, isCardMethodAtIndexZero: true, savedCardsAvailable: true }, 0],
  [{ isCard: true, isCardMethodAtIndexZero: true, selectedSelectionIndex: 2 }, 3],
  [{ shouldShowChevron: false }, -1],
])('a group %j starts at %i', (facts, index) => {
  expect(getSelectedState(facts)).toBe(index);
});
