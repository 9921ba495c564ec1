/*
 * Checks three decisions of the one-click sheet: which way of paying it offers, which step it
 * takes and which answers count as an order summary. The tables build their input from small
 * helpers, so a row names just what matters to its case. No component is rendered.
 */
import { getValidPaymentMethod, type IPaymentFlags } from './getValidPaymentMethod';
import { orderSummary } from './shapes';
import { type ISheetFacts, type SheetStep, stepOfSheet } from './sheetStep';

// The first usable way in the list wins: swapping the first two ways swaps the result. A linked
// lazypay wallet is not enough without `isLazyPayEligible`, and 'Juspay' with a capital is not
// taken for 'juspay'.
test.each<[string[], IPaymentFlags, string | undefined]>([
  [['gokwik collect', 'juspay phonepe'], { isPhonePayPresent: true }, 'gokwik collect'],
  [['juspay phonepe', 'gokwik collect'], { isPhonePayPresent: true }, 'juspay phonepe'],
  [['juspay phonepe', 'gokwik paytm', 'gokwik gpay'], { isGPayPresent: true }, 'gokwik gpay'],
  [['juspay gpay', 'juspay paytm'], { isPaytmPresent: true }, 'juspay paytm'],
  [['gokwik phonepe undescribed', 'gokwik collect'], { isPhonePayPresent: true }, 'gokwik collect'],
  [['juspay simpl', 'juspay lazypay'], { isSimplBnplEligible: true, isLazyWalletLinked: true }, undefined],
  [['juspay simpl', 'juspay lazypay'], { isLazyPayEligible: true, isLazyWalletLinked: true }, 'juspay lazypay'],
  [['cred cred', 'Juspay phonepe'], { isPhonePayPresent: true }, undefined],
  [['cred cred'], { isCredEligible: true }, 'cred cred'],
])('of %j with %j, the sheet offers %s', (ways, flags, chosen) => {
  const preferences = ways.map((way) => {
    // A third word is dropped here but stays in the key of `details` below. 'gokwik phonepe
    // undescribed' thus becomes a preference whose key, `gokwik_any_phonepe`, has no details, and
    // the choice moves on to 'gokwik collect'.
    const [paymentMethod, paymentSubType] = way.split(' ');
    return { paymentMethod, paymentType: 'any', paymentSubType };
  });
  const details = Object.fromEntries(ways.map((way) => [way.replace(' ', '_any_'), { method: way }]));
  expect(getValidPaymentMethod(preferences, details, flags)?.selectedPaymentData?.method).toBe(chosen);
});

test('an absent preference is passed over', () => {
  const preference = { paymentMethod: 'gokwik', paymentType: 'upi', paymentSubType: 'collect' };
  const choice = getValidPaymentMethod([null as never, preference], { gokwik_upi_collect: {} }, {});
  // `toBe` asks for the very object that was passed in, not an equal copy.
  expect(choice?.selectedMethod).toBe(preference);
});

const line = (sku: string, quantity = 1, freeProduct = false) => ({ item: { sku }, quantity, freeProduct });
const costing = (totalPayableAmount: number) => ({ paymentSummary: { totalPayableAmount } });

/**
 * One piece of the added product, its add finished, a sum to pay and a way to pay it. The rows
 * below replace single facts of this set.
 */
const READY: ISheetFacts = {
  addition: { sku: 'oil', outcome: 'added' },
  isCartBusy: false,
  cart: { products: [line('oil')] },
  summary: costing(299),
  isRx: false,
  isCheckingPrescription: false,
  hasPayment: true,
  isAwaitingAnswers: false,
};

// A gift does not count as another product, but a kit does. For `isRx`, a `prescriptionAvailable`
// of false is an answer and allows the offer, while undefined means that none came and leads to
// the cart. A total of 0 needs no way to pay, so it does not wait for lenders either.
test.each<[string, Partial<ISheetFacts>, SheetStep]>([
  ['a gift beside the product', { cart: { products: [line('oil'), line('pouch', 1, true)] } }, 'offer'],
  ['an add under way', { addition: { sku: 'oil', outcome: 'pending' } }, 'wait'],
  ['a refused add', { addition: { sku: 'oil', outcome: 'failed' } }, 'close'],
  ['a cart that is changing', { isCartBusy: true }, 'wait'],
  ['two pieces', { cart: { products: [line('oil', 2)] } }, 'openCart'],
  ['another product', { cart: { products: [line('soap')] } }, 'openCart'],
  ['a kit beside it', { cart: { products: [line('oil')], byokProducts: { products: [line('soap')] } } }, 'openCart'],
  ['no summary', { summary: undefined }, 'openCart'],
  ['a prescription check under way', { isRx: true, isCheckingPrescription: true }, 'wait'],
  ['a prescription check that failed', { isRx: true }, 'openCart'],
  ['no prescription', { isRx: true, prescriptionAvailable: false }, 'offer'],
  ['lenders who have not answered', { hasPayment: false, isAwaitingAnswers: true }, 'awaitPayment'],
  ['no way to pay', { hasPayment: false }, 'openCart'],
  ['nothing to pay', { hasPayment: false, isAwaitingAnswers: true, summary: costing(0) }, 'offer'],
])('with %s', (_, facts, step) => {
  // The spread replaces whole fields: a row's `cart` stands in place of the ready one and is not
  // merged with it.
  expect(stepOfSheet({ ...READY, ...facts })).toBe(step);
});

test.each([
  ['no savings', {}, true],
  ['untold savings', { savingSummary: undefined }, false],
  ['no rows', { amountSummary: [] }, false],
  ['no word of a gift', { hasFreeGift: undefined }, false],
  ['an empty sum', { paymentSummary: { totalPayableAmount: '' } }, false],
])('an answer with %s', (_, fields, isSummary) => {
  // A complete answer to start from. A field set to undefined in a row overwrites the value here,
  // which is how a missing field is played. An empty `savingSummary` is accepted, an empty
  // `amountSummary` is not, and an empty string must not pass for a total of 0.
  const answer = { ...costing(299), amountSummary: [{ id: 'ITEM_TOTAL' }], savingSummary: [], hasFreeGift: false };
  expect(orderSummary({ ...answer, ...fields }) !== undefined).toBe(isSummary);
});
