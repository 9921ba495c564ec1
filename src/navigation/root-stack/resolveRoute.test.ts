import { type IRouteRequest, resolveRoute } from './resolveRoute';

const SERVED = {
  stack: ['Root', 'Cart', 'MyProfile', 'WebPage', 'HabitHome', 'SecondOpinion'],
  tabs: ['Home', 'Shop', 'MyProfile', 'HabitHome', 'WEBPAGE-TRACKER'],
};
const params = { source: 'banner' };
const tab = (screen: string, inner?: object) => ({ name: 'Root', params: { screen, params: inner } });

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

test.each([
  [
    { name: 'HabitHome', params },
    { name: 'HabitHome', params },
  ],
  [{ name: 'Shop', params }, tab('Shop', params)],
  [tab('HabitHome', params), tab('HabitHome', params)],
])('with gated tabs, %j leads to the stack’s own screen if there is one, and if no tab is asked for', (request, to) => {
  expect(resolveRoute(request, { ...SERVED, gatedTabs: ['HabitHome', 'Shop'] })).toEqual(to);
});

test.each([{ name: 'Home' }, tab('Home')])('without a home tab, %j leads to the first one', (request) => {
  expect(resolveRoute(request, { ...SERVED, tabs: ['Shop', 'HabitHome'] })).toEqual(tab('Shop'));
});

test.each([
  ['Shop', 'Shop_WITH_CATEGORIES'],
  ['Shop_WITH_CATEGORIES', 'Shop'],
])('%s leads to the tab "%s" of a customer who has the shop there', (name, shopTab) => {
  const served = { ...SERVED, tabs: ['Home', shopTab] };
  expect(resolveRoute({ name, params }, served)).toEqual(tab(shopTab, params));
  expect(resolveRoute(tab(name, params), served)).toEqual(tab(shopTab, params));
});

test('a customer with the second opinion tab finds it there, by either name', () => {
  const served = { ...SERVED, tabs: ['SecondOpinion'] };
  expect(resolveRoute({ name: 'Consult' }, served)).toEqual(tab('SecondOpinion'));
  expect(resolveRoute(tab('Consult'), served)).toEqual(tab('SecondOpinion'));
});

test.each<[IRouteRequest, string[], IRouteRequest]>([
  [{ name: 'Consult' }, [], tab('CommsHomePage')],
  [{ name: 'Consult' }, ['SecondOpinion'], tab('CommsHomePage')],
  [tab('Consult', params), [], tab('CommsHomePage', params)],
  [tab('SecondOpinion', params), [], tab('CommsHomePage', params)],
  [tab('SecondOpinion'), ['SecondOpinion'], tab('SecondOpinion')],
  [tab('SecondOpinion', { screen: 'chat' }), [], { name: 'SecondOpinion', params: { screen: 'chat' } }],
  [{ name: 'SecondOpinion' }, [], { name: 'SecondOpinion' }],
])('%j, with the consult tab and the tabs %j', (request, others, expected) => {
  expect(resolveRoute(request, { ...SERVED, tabs: ['CommsHomePage', ...others] })).toEqual(expected);
});
