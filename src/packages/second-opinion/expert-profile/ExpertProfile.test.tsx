import { act, fireEvent, screen } from '@testing-library/react-native';
import { mountApp } from '@testing/mountApp';

import { navigationRef } from '@/core/navigation/navigationRef';

import { useDynamicConfigStore } from '../shell/stores/useDynamicConfigStore';

const scrollTo = (y: number) =>
  fireEvent.scroll(screen.getByTestId('expertProfile'), {
    nativeEvent: { contentOffset: { y }, contentSize: { height: 3000 }, layoutMeasurement: { height: 600 } },
  });

test('the header takes the name beyond 450, and more answers are asked for only near the end of their tab', async () => {
  const app = await mountApp();
  const pagesAsked = () => app.standIn.requests.filter(({ path }) => path === '/so/experts/7001/questions').length;
  await act(async () => navigationRef.navigate('SODoctorProfile', { doctorId: 7001 }));
  await screen.findByText('About the Doctor');
  await scrollTo(450);
  expect(screen.getAllByText('Dr. Ananya Rao')).toHaveLength(1);
  await scrollTo(451);
  expect(screen.getAllByText('Dr. Ananya Rao')).toHaveLength(2);

  await app.pass(100);
  await scrollTo(2400);
  await fireEvent.press(screen.getByText('Questions Answered'));
  await scrollTo(500);
  await app.pass(100);
  expect(pagesAsked()).toBe(1);
  await fireEvent.press(screen.getByText(/ Reviews$/));
  expect(screen.queryByText('About the Doctor')).toBeNull();

  await scrollTo(2400);
  await app.until(() => expect(screen.getAllByTestId('questionCard')).toHaveLength(20));
});

test('without its animation the strip above the button stays, and does nothing', async () => {
  await mountApp();
  await act(async () => navigationRef.navigate('SODoctorProfile', { doctorId: 7001 }));
  const strip = await screen.findByLabelText('Chat with this doctor');
  expect(strip).toBeEnabled();
  const { dynamicConfig, setDynamicConfig } = useDynamicConfigStore.getState();
  await act(async () => setDynamicConfig({ ...dynamicConfig, assets: {} }));
  expect(strip).toBeDisabled();
  expect(strip).toHaveStyle({ height: 78 });
});
