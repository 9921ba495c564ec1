import { mixpanel } from './index.native.mixpanel';

// As on an iPhone, where it answers at once and changes its id later.
jest.mock('mixpanel-react-native', () => ({
  Mixpanel: class {
    id = '9000000000';
    reset = () => void setTimeout(() => (this.id = '$device:new'), 120);
    getDistinctId = async () => this.id;
  },
}));

test('after a reset nobody is told the id of the customer who has left', async () => {
  jest.useFakeTimers();
  mixpanel.reset();
  const id = mixpanel.getDistinctId();
  await jest.runAllTimersAsync();
  expect(await id).toBe('$device:new');
});
