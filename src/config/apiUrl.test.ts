import { API_URL } from './apiUrl';

test.each([
  [API_URL.SEND_OTP, 'auth/send-otp'],
  [API_URL.REORDER_WITH_ORDER_ID({ orderId: '7/../8' }), 'cart/7%2F..%2F8/reorder'],
  [API_URL.REORDER_WITH_ORDER_ID({}), 'cart//reorder'],
  [API_URL.GET_ATC_BOTTOM_SHEET('hair & skin', true), 'page/ruro/bottom-sheet/hair%20%26%20skin?repeatUser=1'],
  [API_URL.GET_ATC_BOTTOM_SHEET('cut\uD83D'), 'page/ruro/bottom-sheet/cut%EF%BF%BD?repeatUser=0'],
  [API_URL.GET_ATC_BOTTOM_SHEET_V2('kit', 'a&b', 'x=1&y=2'), 'product/suggestions/kit?x=1&y=2&int_cmp=a%26b'],
  [API_URL.SHOP_PAGE_WIDGET({ queryParams: 'version=v3&format=w' }), 'page/ruro/shop?version=v3&format=w'],
  [API_URL.SHOP_PAGE_WIDGET({ queryParams: '' }), 'page/ruro/shop'],
  [API_URL.CRED_ELIGIBILITY({}), 'checkout/check-cred-eligibility?cred_app_present=N'],
  [API_URL.ASSESSMENT_QUESTIONS(), 'growth/fetch-questions?type=&taskId='],
  [API_URL.FORM_QUESTIONS('v3'), 'consult/form/fetch-questions'],
])('%s', (address, path) => {
  expect(address).toBe(`http://localhost:4010/portal/${path}`);
});
