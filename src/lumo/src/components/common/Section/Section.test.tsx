/*
 * Draws a section around the same small child through `draw`, then checks what comes out: the
 * texts in their order, the top margin of the outer view and the name that a press on the button
 * sends.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';

import Section, { type ISectionProps } from '.';

const Content = () => <Text testID="content">Content</Text>;
const draw = (props: ISectionProps) =>
  render(
    <Section {...props}>
      <Content />
    </Section>,
  );
/**
 * With a header the root is the section's own container; without one it is the content itself, so
 * the margin cases pass a title.
 */
const frame = () => StyleSheet.flatten(screen.root?.props.style);

// The trailing label and the button sit in the title's row, so the first two cases expect them to
// vanish along with the title.
test.each<[string, ISectionProps, string[]]>([
  ['no header', { config: { topMargin: 20 }, trailingLabel: '3', ctaButtonText: 'All' }, []],
  ['a text under no title', { subtext: 'Below', ctaButtonText: 'All' }, ['Below']],
  ['a title in two lines', { title: 'Good<br/><b>morning</b>' }, ['Good\nmorning']],
  [
    'everything',
    { title: 'Oils', trailingLabel: '3', ctaButtonText: 'All', subtext: 'Below' },
    ['Oils', '3', 'All', 'Below'],
  ],
  ['a greeting', { title: 'Oils', willGreetingApply: true, dynamicState: { greetingMessage: 'Hello' } }, ['Hello']],
  ['an empty greeting', { title: 'Oils', willGreetingApply: true, dynamicState: { greetingMessage: '' } }, ['Oils']],
  ['a greeting not asked for', { title: 'Oils', dynamicState: { greetingMessage: 'Hello' } }, ['Oils']],
])('%s', async (_, props, texts) => {
  await draw(props);
  expect(screen.queryAllByTestId('Typography').map((text) => text.props.children)).toEqual(texts);
  expect(screen.getByTestId('content')).toBeVisible();
});

test('without a header the content stands alone', async () => {
  await draw({ config: { topMargin: 20, backgroundColor: '#000000' } });
  expect(screen.root).toBe(screen.getByTestId('content'));
});

// An absent margin still gives 40, a number in a string counts like a plain one, and both a
// negative number and a word end at 0.
test.each([
  [undefined, 40],
  [12, 24],
  [100, 134],
  [-10, 0],
  ['16px', 32],
  ['wide', 0],
])('a top margin of %j is %d units', async (topMargin, expected) => {
  await draw({ title: 'Oils', config: { topMargin } });
  expect(frame()).toMatchObject({ marginTop: expected });
});

test('the button names its section to the page', async () => {
  const onViewAll = jest.fn();
  const section = { title: 'Oils', ctaButtonText: 'All', actions: { onViewAll } };
  await draw(section);
  await fireEvent.press(screen.getByText('All'));
  // Drawn again with a name of its own, which replaces the default that the first press reported.
  await draw({ ...section, from: 'OILS' });
  await fireEvent.press(screen.getByText('All'));
  expect(onViewAll.mock.calls).toEqual([['RECOMMENDED_FOR_YOU'], ['OILS']]);
});
