/*
 * Checks which tabs `homeTabs` makes of a configuration, and in what order, by title and view.
 */
import { homeTabs } from './homeTabs';

/**
 * Three separate functions, because `toEqual` tells functions apart by identity.
 */
const [Questions, Experts, Chats] = [() => null, () => null, () => null];
const VIEWS = { questions: Questions, experts: Experts, chat: Chats };
const ALL = [
  ['Questions', Questions],
  ['Experts', Experts],
  ['Chats', Chats],
];
const wanting = (...keys: string[]) => ({ screenConfigs: { homeTabs: keys.map((key) => ({ key, title: key })) } });

// 'toString' is reachable on a plain object through its prototype, so that case passes only if the
// lookup takes own keys.
test.each([
  ['no wish', {}, ALL],
  [
    'another order, and tabs that the app lacks',
    wanting('chat', 'reels', 'toString', 'questions'),
    [
      ['chat', Chats],
      ['questions', Questions],
    ],
  ],
  ['an empty list', wanting(), ALL],
  ['none that the app has', wanting('reels'), ALL],
])('the tabs for %s', (_, config, tabs) => {
  expect(homeTabs(config, VIEWS).map(({ title, component }) => [title, component])).toEqual(tabs);
});
