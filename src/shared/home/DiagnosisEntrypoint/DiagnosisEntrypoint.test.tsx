import { fireEvent, render, screen } from '@testing-library/react-native';

import { useEventSwitch } from '@/actions';
import { triggerAllAnalyticsEvents } from '@/utils/analytics';

import { DiagnosisEntrypointGenericWrapper } from '.';

jest.mock('@/actions');
jest.mock('@/utils/analytics', () => ({ DEFAULT_WIDGET: 'DEFAULT', triggerAllAnalyticsEvents: jest.fn() }));
const onEventSwitch = jest.fn();
jest.mocked(useEventSwitch).mockReturnValue({ onEventSwitch });

test('the button reports what its page says and leads on', async () => {
  const properties = { page: 'Home' };
  const cta = { ctaLabel: 'Start', action: 'SHOP', actionData: { category: 'hair' } };
  await render(
    <DiagnosisEntrypointGenericWrapper
      cardTitle="What does your hair need?"
      cta={{ ...cta, analyticsData: { eventName: 'Diagnosis Clicked', properties } }}
    />,
  );
  await fireEvent.press(screen.getByText('Start'));
  expect(triggerAllAnalyticsEvents).toHaveBeenCalledWith('Diagnosis Clicked', properties, 'DEFAULT');
  expect(onEventSwitch).toHaveBeenCalledWith('SHOP', { category: 'hair' });
});

test('without a title there is nothing', async () => {
  await render(<DiagnosisEntrypointGenericWrapper cardSubtitle="Ten questions" cta={{ ctaLabel: 'Start' }} />);
  expect(screen.toJSON()).toBeNull();
});
