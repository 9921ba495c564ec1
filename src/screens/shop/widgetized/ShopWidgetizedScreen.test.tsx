import { act, fireEvent, screen } from '@testing-library/react-native';
import { standInAnswering } from '@testing/answering';
import { mountApp } from '@testing/mountApp';
import { FlatList } from 'react-native';

import { navigate } from '@/core/navigation/navigationRef';
import { logoutUser } from '@/session/user';

import { MEERA } from '../../../../backend/data/people.ts';

const PAGE = '/portal/page/ruro/shop';
const openShop = (params?: object) =>
  act(() => navigate('Root', { screen: 'Shop', params: { shopUi: 'B', ...params } }));
const press = async (label: string) => fireEvent.press(await screen.findByLabelText(label));

test('one tag takes the place of another, and stays removable beside a filter with a sheet', async () => {
  await mountApp();
  await openShop();
  await press('Kits');
  await press('Bestsellers');
  expect(screen.queryByLabelText('Remove Kits')).toBeNull();

  await press('Price');
  await fireEvent.press(await screen.findByText('Under ₹300'));
  await fireEvent.press(screen.getByText('Apply Filter'));
  await fireEvent(screen.getByLabelText('Remove Bestsellers'), 'pressIn');
  expect(screen.queryByLabelText(/^Remove /)).toBeNull();
  expect(screen.getByLabelText('Price, 1 chosen')).toBeOnTheScreen();
});

test('each return loads the shop anew, and after a failure the page’s own error view stands until it can be had', async () => {
  const app = await mountApp();
  app.standIn.faults.set({ path: PAGE, kind: 'failing', times: 1 });
  await openShop({ category: 'hair', subcategory: 'dandruff' });
  await fireEvent.press(await screen.findByText('Try again'));
  await screen.findByRole('tab', { name: 'Dandruff', selected: true });
  expect(app.route()?.params).toMatchObject({ shopUi: 'B', category: '', subcategory: '' });

  await act(() => navigate('BuildYourOwnKit'));
  app.standIn.faults.set({ path: PAGE, kind: 'empty', times: 1 });
  await press('Back');
  await app.pass(1000);
  expect(app.standIn.requests.filter(({ path }) => path === PAGE)).toHaveLength(3);
  screen.getByText('The shop is closed for a moment');
  expect(screen.queryByRole('tab', { name: 'Dandruff' })).toBeNull();
  await fireEvent.press(screen.getByText('Look again'));
  await screen.findByRole('tab', { name: 'Dandruff', selected: true });
});

test('a shop without categories shows what its page says to that', async () => {
  const answer = { productNotFoundData: { title: 'New shelves soon' } };
  await mountApp({ standIn: standInAnswering({ 'page/ruro/shop': answer }) });
  await openShop();
  expect(await screen.findByText('New shelves soon')).toBeOnTheScreen();
});

test('a shop in view loads anew when its customer leaves, and forgets what they chose', async () => {
  const app = await mountApp({ customer: MEERA });
  await openShop();
  await press('Kits');
  await press('Hair');
  await press('Dandruff');

  await act(async () => void logoutUser());
  await app.until(() => expect(app.standIn.requests.filter(({ path }) => path === PAGE)).toHaveLength(2));
  await app.until(() => screen.getByRole('tab', { name: 'All', selected: true }));
  expect(screen.queryByLabelText('Remove Kits')).toBeNull();
});

test('a category takes all its grids along, also those that share an id', async () => {
  const grid = (name: string) => ({
    type: 'CATEGORY_PRODUCT_CARD_GRID',
    id: 'grid',
    widgetData: { products: [{ sku: name, name }] },
  });
  const categories = [
    { name: 'hair', label: 'Hair', widgets: [{ type: 'IMAGE_SLIDER', id: 'banner' }, grid('Shampoo'), grid('Oil')] },
    { name: 'skin', label: 'Skin', widgets: [grid('Face wash')] },
  ];
  await mountApp({ standIn: standInAnswering({ 'page/ruro/shop': { categories } }) });
  await openShop();
  await press('Skin');
  await screen.findByText('Face wash');
  expect(screen.queryByText('Shampoo')).toBeNull();
});

test('the column begins at its top with each new content, not with an equal answer', async () => {
  const products = [{ sku: 'wash', name: 'Face wash' }];
  const widgets = [{ type: 'CATEGORY_PRODUCT_CARD_GRID', id: 'grid', widgetData: { products } }];
  const app = await mountApp({
    standIn: standInAnswering({ 'page/ruro/shop': { categories: [{ name: 'skin', widgets }] } }),
  });
  await openShop();
  await screen.findByText('Face wash');
  const scroll = jest.spyOn(FlatList.prototype, 'scrollToOffset');
  async function comeBack() {
    await act(() => navigate('BuildYourOwnKit'));
    await press('Back');
    await app.pass(1000);
  }
  await comeBack();
  expect(scroll).not.toHaveBeenCalled();
  products.push({ sku: 'cream', name: 'Cream' });
  await comeBack();
  expect(scroll.mock.calls).toEqual([[{ offset: 0, animated: false }]]);
});
