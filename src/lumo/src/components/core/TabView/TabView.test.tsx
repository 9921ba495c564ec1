/*
 * Checks how pages live under the tabs: when they are made, what they are told and what they keep.
 * Two small pages serve as probes, one with state of its own and one that records its properties.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';

import TabView from '.';

/**
 * Gets the properties of `Experts` at each render, so no call means that the page was never made.
 */
const drawn = jest.fn();

/**
 * Its text shows both `isActive` and its own state, so a remount would be seen as `false` again.
 */
function Questions({ isActive }: { isActive: boolean }) {
  const [isLiked, setIsLiked] = useState(false);
  return <Text onPress={() => setIsLiked(true)}>{`${isActive ? 'active' : 'resting'} ${isLiked}`}</Text>;
}

function Experts({ isActive, category }: { isActive: boolean; category?: string }) {
  drawn({ isActive, category });
  return null;
}

const TABS = [
  { key: 'experts', title: 'Experts', component: Experts },
  { key: 'questions', title: 'Questions', component: Questions },
];
const open = (name: string) => fireEvent.press(screen.getByRole('tab', { name }));

test('a page is made when first shown, knows whether it is shown, and keeps its state', async () => {
  const onTabChange = jest.fn();
  await render(
    <TabView tabs={TABS} initialIndex={1} customProps={{ experts: { category: 'hair' } }} onTabChange={onTabChange} />,
  );
  // Sets the page's state, so its text goes from 'active false' to 'active true'.
  await fireEvent.press(screen.getByText('active false'));
  // A press on the tab that is shown already must change nothing and tell nobody.
  await open('Questions');
  expect(onTabChange).not.toHaveBeenCalled();
  expect(drawn).not.toHaveBeenCalled();

  await open('Experts');
  expect(onTabChange.mock.calls).toEqual([[0]]);
  expect(drawn).toHaveBeenLastCalledWith({ isActive: true, category: 'hair' });
  // The page is still mounted under `display: 'none'`, so the query has to include hidden elements
  // to find it.
  expect(screen.getByText('resting true', { includeHiddenElements: true })).not.toBeVisible();

  await open('Questions');
  expect(screen.getByText('active true')).toBeVisible();
  // A hidden page is still rendered, now with `isActive` false.
  expect(drawn).toHaveBeenLastCalledWith({ isActive: false, category: 'hair' });
});

// With two tabs, index 7 finds nothing and falls back to index 0. With no tabs that is missing
// too, and no tab is drawn.
test('a start beyond the tabs is the first of them, and there may be none', async () => {
  await render(<TabView tabs={TABS} initialIndex={7} />);
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('Experts');
  await screen.rerender(<TabView tabs={[]} initialIndex={7} />);
  expect(screen.queryByRole('tab')).toBeNull();
});
