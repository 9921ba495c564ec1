import { fireEvent, render, screen } from '@testing-library/react-native';
import { layOut } from '@testing/layOut';

import CategoryPallette from '.';

test('a press is reported before the category opens, also where nothing opens', async () => {
  const calls: unknown[] = [];
  const actions = {
    onHomeCategoryCardClick: (name: string) => calls.push(name),
    onGenericAction: (cta: object) => calls.push(cta),
  };
  const cta = { actionName: 'APP_NAV', params: { path: 'Shop' } };
  const data = [null, {}, { categoryName: 'Hair <b>fall</b>', cta }, { categoryName: 'Acne' }];
  await render(<CategoryPallette data={data} actions={actions} />);
  await layOut();
  expect(screen.getAllByRole('button')).toHaveLength(3);
  await fireEvent.press(screen.getByText('Hair fall'));
  await fireEvent.press(screen.getByText('Acne'));
  expect(calls).toEqual(['Hair <b>fall</b>', cta, 'Acne']);
});

test.each([
  [undefined, 1],
  [{ maxLinesOfTitle: 2 }, 2],
])('with %j the title has %d lines, and stands also over no category', async (config, lines) => {
  const header = { title: 'What is on your mind?', config };
  await render(<CategoryPallette header={header} data={[{ categoryName: 'Acne' }]} />);
  expect(screen.getByText('What is on your mind?')).toHaveProp('numberOfLines', lines);
  await screen.rerender(<CategoryPallette header={header} data={[]} />);
  expect(screen.getByText('What is on your mind?')).toBeVisible();
});
