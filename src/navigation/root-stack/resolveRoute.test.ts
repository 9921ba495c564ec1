import { type IRouteRequest, resolveRoute } from './resolveRoute';

const SERVED = {
  stack: ['Root', 'Cart', 'MyProfile', 'WebPage', 'HabitHome', 'SecondOpinion'],
  tabs: ['Home', 'Shop', 'MyProfile', 'HabitHome', 'WEBPAGE-TRACKER'],
};
const params = { source: 'banner' };

test.each<[string, IRouteRequest, IRouteRequest]>([
  ['a screen of the stack', { name: 'Cart', params }, { name: 'Cart', params }],
  ['a screen that is a tab too', { name: 'MyProfile', params }, { name: 'MyProfile', params }],
  ['a tab', { name: 'Shop', params }, { name: 'Root', params: { screen: 'Shop', params } }],
  ['the habit tab', { name: 'HabitHome' }, { name: 'Root', params: { screen: 'HabitHome' } }],
  ['second opinion without its tab', { name: 'SecondOpinion', params }, { name: 'SecondOpinion', params }],
  ['its old name', { name: 'Consult', params }, { name: 'SecondOpinion', params }],
  [
    'its old name inside the tabs',
    { name: 'Root', params: { screen: 'Consult', params } },
    { name: 'SecondOpinion', params },
  ],
  ['a web page tab', { name: 'WEBPAGE-TRACKER' }, { name: 'Root', params: { screen: 'WEBPAGE-TRACKER' } }],
  ['a web page without its tab', { name: 'WEBPAGE-DIET', params }, { name: 'WebPage', params }],
  ['the web page of the bar', { name: 'BottomTabWebPage', params }, { name: 'WebPage', params }],
  ['the tabs', { name: 'Root' }, { name: 'Root' }],
  [
    'a tab inside the tabs',
    { name: 'Root', params: { screen: 'Shop', params } },
    { name: 'Root', params: { screen: 'Shop', params } },
  ],
  [
    'a screen that is no tab inside the tabs',
    { name: 'Root', params: { screen: 'Cart', params } },
    { name: 'Cart', params },
  ],
  [
    'a web page without its tab inside the tabs',
    { name: 'Root', params: { screen: 'WEBPAGE-DIET', params } },
    { name: 'WebPage', params },
  ],
  ['a name that nobody serves', { name: 'Reels', params }, { name: 'Reels', params }],
])('%s', (_, request, expected) => {
  expect(resolveRoute(request, SERVED)).toEqual(expected);
});

test('a customer with the second opinion tab finds it there, by either name', () => {
  const served = { ...SERVED, tabs: ['SecondOpinion'] };
  const tab = { name: 'Root', params: { screen: 'SecondOpinion' } };
  expect(resolveRoute({ name: 'Consult' }, served)).toEqual(tab);
  expect(resolveRoute({ name: 'Root', params: { screen: 'Consult' } }, served)).toEqual(tab);
});
