import { render, renderHook, screen } from '@testing-library/react-native';

import { useTheme } from '../../../theme';
import { HealthCardProgressIndicator } from './HealthCardProgressIndicator';

test.each([
  [20, '20%', 'ERROR', 500],
  [21, '21%', 'WARNING', 400],
  [60, '60%', 'WARNING', 400],
  [61, '61%', 'SUCCESS', 500],
  [140, '100%', 'SUCCESS', 500],
] as const)('a score of %d fills %s of the bar in the %s colour', async (score, width, scale, shade) => {
  const { COLOR } = (await renderHook(useTheme)).result.current.DLS;
  await render(<HealthCardProgressIndicator progressValue={score} />);
  expect(screen.getByTestId('healthScoreFill')).toHaveStyle({ width, backgroundColor: COLOR[scale][shade] });
});
