import { BRAND_CONFIG } from '@/config/brand';

import { checkIfLinkIsBranchDeepLink } from '.';

const root = BRAND_CONFIG.BRANCH_ROOT_URL;

test.each([
  [root, true],
  [`${root}/cart?a=b`, true],
  [`${root}?a=b`, true],
  [`${root}.example.com/cart`, false],
  [`${root}ogin`, false],
  ['zorvan://open?_branch_referrer=x', true],
  [`https://example.com/?next=${root}/cart`, false],
])('%s', (url, isBranchLink) => {
  expect(checkIfLinkIsBranchDeepLink(url)).toBe(isBranchLink);
});
