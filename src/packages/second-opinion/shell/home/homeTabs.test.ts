import { homeTabs } from './homeTabs';

const View = () => null;
const VIEWS = { questions: View, experts: View, chat: View };
const wanting = (...keys: string[]) => ({ screenConfigs: { homeTabs: keys.map((key) => ({ key, title: key })) } });

test.each([
  ['no wish', {}, ['Questions', 'Experts', 'Chats']],
  [
    'another order, and tabs that the app lacks',
    wanting('chat', 'reels', 'toString', 'questions'),
    ['chat', 'questions'],
  ],
  ['an empty list', wanting(), ['Questions', 'Experts', 'Chats']],
  ['none that the app has', wanting('reels'), ['Questions', 'Experts', 'Chats']],
])('the tabs for %s', (_, config, titles) => {
  expect(homeTabs(config, VIEWS).map(({ title }) => title)).toEqual(titles);
});
