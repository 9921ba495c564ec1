import axios from 'axios';

import { crashReporter } from '@/platform/diagnostics/crash-reporting';
import { rewardsAnswer } from '@/stores/payments';

import { getCardType } from '../getCardType';
import { createJuspayPayload, enhanceJuspayPayload, type IMethodData } from './juspayPayload';

const attributeOf = (method: string) => ({ method, uuid: 'r1', orderId: 'O1', endUrl: 'https://end', email: 'm@x.in' });
const CARD = { cardNumber: '4111111111111111', cardExpMonth: '08', cardExpYear: '31', cardSecurityCode: '737' };
const TYPED = { ...CARD, cardNickName: 'Meera', tokenize: true };
const TOKENS = { simplDirectToken: 'sd', simplAuthToken: 'sa' };

let lookup: jest.SpyInstance;
beforeEach(() => {
  lookup = jest
    .spyOn(axios, 'get')
    .mockReset()
    .mockResolvedValue({ data: { brand: 'VISA' } });
});

test.each<[string, IMethodData, object]>([
  ['MOBIKWIK', {}, { action: 'walletTxn', paymentMethod: 'MOBIKWIK', showLoader: true }],
  ['NET_BANKING', { bankCode: 'NB_SBI' }, { action: 'nbTxn', paymentMethod: 'NB_SBI' }],
  ['CARD', TYPED, { action: 'cardTxn', paymentMethod: 'VISA', ...TYPED, saveToLocker: true }],
  [
    'CARD',
    { ...TYPED, isSavedCard: true, card_token: 't', card_brand: 'AMEX', cvv: '1234' },
    {
      action: 'cardTxn',
      paymentMethod: 'AMEX',
      cardToken: 't',
      cardSecurityCode: '1234',
      showLoader: true,
      tokenize: true,
    },
  ],
  [
    'NO_COST_EMI',
    { ...TYPED, emiBank: 'HDFC', emiTenure: 3 },
    {
      action: 'cardTxn',
      paymentMethod: 'VISA',
      ...CARD,
      nameOnCard: 'Meera',
      saveToLocker: false,
      tokenize: false,
      isEmi: true,
      emiBank: 'HDFC',
      emiTenure: 3,
    },
  ],
  ['SIMPL', TOKENS, { action: 'walletTxn', paymentMethod: 'SIMPL', redirect_after_payment: false }],
  [
    'SIMPL',
    { ...TOKENS, isBnplWalletLinked: true },
    { action: 'walletTxn', paymentMethod: 'SIMPL', directWalletToken: 'sd', clientAuthToken: 'sa' },
  ],
  ['LAZYPAY', {}, { action: 'walletTxn', paymentMethod: 'LAZYPAY', clientAuthToken: undefined }],
  ['GPAY_JUSPAY', { upiPackage: 'app' }, { action: 'upiTxn', upiSdkPresent: true, payWithApp: 'app' }],
  ['SNAPMINT', {}, { action: 'consumerFinanceTxn', paymentMethod: 'SNAPMINT', showLoader: true }],
])('the gateway gets its request for %s', async (method, data, fields) => {
  expect(await createJuspayPayload(attributeOf(method), data)).toEqual({
    requestId: 'r1',
    service: 'in.juspay.hyperapi',
    payload: { orderId: 'O1', endUrls: ['https://end'], clientAuthToken: 'm@x.in', ...fields },
  });
});

test.each([
  ['card', 'CARD', true],
  ['card', 'PHONEPE_JUSPAY', false],
  ['all', 'PHONEPE_JUSPAY', true],
])('a reward for "%s" on %s: %s', (applicableOnPaymentMethod, method, isAdded) => {
  const { payload } = enhanceJuspayPayload({
    attribute: { method },
    processedPayload: { requestId: 'r1', service: '', payload: { clientAuthToken: 'own' } },
    rewardsData: rewardsAnswer({ clientAuthToken: 'partner' }),
    selectedReward: { applicableOnPaymentMethod, additionalPaymentData: { split_amount: 40 } },
  });
  const added = { clientAuthToken: 'partner', additionalPaymentDetails: [{ split_amount: 40 }] };
  expect(payload).toEqual(isAdded ? added : { clientAuthToken: 'own' });
});

test('a card is looked up by six digits, which a failure does not log', async () => {
  const logged = jest.spyOn(crashReporter, 'record');
  lookup.mockResolvedValueOnce({ data: '' }).mockRejectedValueOnce(new Error('GET cardbins/411111 failed'));
  expect([await getCardType('4111 1111 11', true), await getCardType(CARD.cardNumber)]).toEqual(['MASTER', '']);
  expect(lookup.mock.calls.map(([url]: [string]) => url.split('/').at(-1))).toEqual(['411111', '411111']);
  expect(logged).toHaveBeenCalledTimes(1);
  expect(JSON.stringify(logged.mock.calls)).not.toContain('411111');
});
