/*
 * Renders the whole header and checks it from outside: what stands on the left, when nothing is
 * drawn, what the icon buttons report, where the search bar leads and how high the row is.
 * Elements are mostly found by role and label, so a changed label or role breaks these tests even
 * if the picture stays the same.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { LUMOThemeProvider, ZV_LIGHT_THEME } from '@/lumo/src/theme';
import { generateTheme } from '@/lumo/src/theme/generateTheme';

import Header, { type IHeaderProps } from '.';

/**
 * The name is needed in the query because the back button has the role of a button too.
 */
const LOGO = { name: 'Zorvan' };

describe('what stands on the left', () => {
  // A row without `title` expects no heading at all. That is so beside the logo, although the
  // header is given the title 'Home'.
  test.each<[string, IHeaderProps, { logo: boolean; back: boolean; title?: string }]>([
    ['logo', { haveLogo: true, haveBackIcon: true, title: 'Home' }, { logo: true, back: false }],
    ['back button', { haveBackIcon: true, title: 'Offers' }, { logo: false, back: true, title: 'Offers' }],
    ['title', { title: 'Shop' }, { logo: false, back: false, title: 'Shop' }],
    [
      'the route’s title',
      { title: 'Shop', params: { pageTitle: 'Hair' } },
      { logo: false, back: false, title: 'Hair' },
    ],
    ['an empty one', { title: 'Shop', params: { pageTitle: '' } }, { logo: false, back: false, title: 'Shop' }],
  ])('%s', async (_, props, { logo, back, title }) => {
    await render(<Header {...props} />);
    // `Number` turns the flag into the expected count, 1 or 0.
    expect(screen.queryAllByRole('button', LOGO)).toHaveLength(Number(logo));
    expect(screen.queryAllByTestId('backButton')).toHaveLength(Number(back));
    expect(screen.queryByRole('heading')?.props.children).toBe(title);
  });
});

test('a bar with nothing to say is not drawn', async () => {
  // Neither the search bar nor the text on the right makes the header appear by itself; one icon
  // key does, as the second render shows.
  await render(<Header isSearchVisible rightText="Skip" />);
  expect(screen.toJSON()).toBeNull();
  await screen.rerender(<Header rightIcons={['CART']} />);
  expect(screen.toJSON()).not.toBeNull();
});

// 'constructor' is a key that plain objects inherit. It must be left out like any unknown icon, so
// five keys give four buttons.
test('icons show in order, and a press says which, where and what for', async () => {
  const onIconPress = jest.fn();
  const wallet = {
    iconUrl: 'https://images.example.com/wallet.svg',
    isWalletPointShown: true,
    name: 'MyProfileWallet',
    initialParams: { tab: 1 },
  };
  await render(
    <Header
      title="Product"
      params={{ pageTitle: 'Serum', product: { title: 'Hair serum' } }}
      rightIcons={['SEARCH', 'constructor', 'WHATSAPP', 'DIGITAL_WALLET', 'CART']}
      iconConfig={{ DIGITAL_WALLET: wallet }}
      cartItemCount={2}
      digitalWalletPoints="250"
      onIconPress={onIconPress}
    />,
  );
  const buttons = screen.getAllByRole('button');
  expect(buttons.map(({ props }) => props.accessibilityLabel)).toEqual([
    'Search',
    'WhatsApp',
    'Wallet, 250',
    'Cart, 2',
  ]);
  // The presses run one after the other, so the recorded calls stand in the order of the buttons.
  for (const button of buttons) await userEvent.press(button);
  // The title is 'Serum' because `pageTitle` goes before `title`, while the product's name is read
  // from `params.product`. The wallet's configuration arrives as a copy, which `toEqual` accepts.
  expect(onIconPress.mock.calls).toEqual([
    ['SEARCH', 'Serum'],
    ['WHATSAPP', 'Serum', { productName: 'Hair serum' }],
    ['DIGITAL_WALLET', 'Serum', wallet],
    ['CART', 'Serum'],
  ]);
});

test('the search bar opens the search', async () => {
  // No navigator is mounted here, so both methods of the reference are mocked.
  const navigate = jest.spyOn(navigationRef, 'navigate').mockImplementation();
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  await render(<Header title="Home" isSearchVisible searchBarData={{ prefixText: 'Find' }} />);
  // 'Find' is the prefix from `searchBarData`, which the search bar also uses as its label.
  await userEvent.press(screen.getByRole('button', { name: 'Find' }));
  expect(navigate).toHaveBeenCalledWith('Search', { from: 'Home', source: 'searchBar' });
});

// The height does not simply grow with the window: 390 gives 72, but 768 gives 56 again. The
// overlay's own height of 10 must lose, because the header puts `rowHeight` last in the list of
// styles, while its margin of 3 stays.
test.each([
  [320, 48],
  [340, 56],
  [390, 72],
  [768, 56],
])('in a window of %i the row is %i high, whatever lies beneath', async (windowWidth, height) => {
  const theme = generateTheme({ theme: ZV_LIGHT_THEME, windowWidth, windowHeight: 800 });
  await render(
    <LUMOThemeProvider theme={theme}>
      <Header overlayHeader overlayStyle={{ height: 10, marginTop: 3 }} title="Sleep" />
    </LUMOThemeProvider>,
  );
  // The title stands directly in the row, since the fragment round it adds no element.
  const row = screen.getByRole('heading').parent;
  expect(StyleSheet.flatten(row?.props.style)).toMatchObject({ height, marginTop: 3 });
});
