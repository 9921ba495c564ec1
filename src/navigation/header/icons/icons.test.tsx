import { render, screen } from '@testing-library/react-native';

import { CommonHeaderIcon, HEADER_ICONS, type IHeaderIconProps } from '.';

const { Icon: Cart } = HEADER_ICONS.CART;
const iconUrl = 'https://images.example.com/icon.svg';

test.each([
  [0, []],
  [150, ['150']],
])('the cart with %i products', async (count, badges) => {
  await render(<Cart count={count} />);
  expect(screen.queryAllByTestId('cartCount').map(({ props }) => props.children)).toEqual(badges);
});

test.each<[string, IHeaderIconProps, string[]]>([
  ['a cart', { count: 3, config: { iconUrl, nativeID: 'search-cart-topicon' } }, ['3']],
  ['an empty cart', { count: 0, config: { iconUrl, nativeID: 'search-cart-topicon' } }, []],
  ['something else', { count: 3, config: { iconUrl, nativeID: 'topCart' } }, []],
  ['a wallet', { digitalWalletPoints: '0', config: { iconUrl, isWalletPointShown: true } }, ['0']],
  ['a wallet without points', { digitalWalletPoints: '', config: { iconUrl, isWalletPointShown: true } }, []],
  ['a hidden wallet', { digitalWalletPoints: '40', config: { iconUrl } }, []],
  [
    'both, the count on top',
    { count: 3, digitalWalletPoints: '40', config: { iconUrl, isWalletPointShown: true, nativeID: 'cart' } },
    ['40', '3'],
  ],
])('the badges on the picture of %s', async (_, props, badges) => {
  await render(<CommonHeaderIcon {...props} />);
  expect(screen.queryAllByText(/./).map((badge) => badge.props.children)).toEqual(badges);
  expect(screen.getByTestId('header-icon')).toBeTruthy();
});

test('without a picture there is nothing', async () => {
  await render(<CommonHeaderIcon count={3} config={{ nativeID: 'cart' }} />);
  expect(screen.toJSON()).toBeNull();
});
