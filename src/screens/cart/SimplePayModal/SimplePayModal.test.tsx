import { render, screen } from '@testing-library/react-native';

import SimplePayModal from '.';

afterEach(() => jest.useRealTimers());

test.each([
  [new Date(2026, 10, 30), ['Due Dec 30', 'Due Jan 30']],
  [new Date(2026, 11, 5), ['Due Jan 05', 'Due Feb 05']],
  [new Date(2027, 0, 31), ['Due Feb 28', 'Due Mar 31']],
  [new Date(2027, 11, 31), ['Due Jan 31', 'Due Feb 29']],
])('on %s the first two instalments are %j', async (now, dates) => {
  jest.useFakeTimers({ now });
  const transactions = [{ id: 1 }, { id: 2 }, { id: 3 }];
  await render(
    <SimplePayModal isActive transactions={transactions} simplInstalmentAmount={333} data={{ dateLabel: 'Due' }} />,
  );
  expect(screen.getAllByText('₹ 333')).toHaveLength(3);
  expect(screen.getAllByText(/^Due/).map(({ props }) => props.children)).toEqual(dates);
});
