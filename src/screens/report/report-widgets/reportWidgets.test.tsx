import { NavigationContext } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { faultsWhenSpoilt } from '@testing/spoil';
import type { ReactNode } from 'react';

import { useAppActions, useEventSwitch } from '@/actions';
import { LUMOThemeProvider, YL_LIGHT_THEME } from '@/lumo/src/theme';

import { DiagnosisCards } from './DiagnosisCards';
import { DiagnosisProgression } from './DiagnosisProgression';
import { groupHeights } from './groupHeights';
import { ReportGreeting } from './ReportGreeting';
import { TreatmentRecommendationGroups } from './TreatmentRecommendationGroups';
import { TreatmentRecommendations } from './TreatmentRecommendations';

jest.mock('@/actions');
const handleAppAction = jest.fn();
beforeEach(() => {
  handleAppAction.mockClear();
  jest.mocked(useAppActions).mockReturnValue({ handleAppAction } as never);
  jest.mocked(useEventSwitch).mockReturnValue({ onEventSwitch: jest.fn() });
});

const IN_FRONT = { isFocused: () => true, addListener: () => () => undefined } as never;
const wrapper = ({ children }: { children?: ReactNode }) => (
  <NavigationContext value={IN_FRONT}>{children}</NavigationContext>
);

const image = 'https://example.com/a.png';
const badge = { label: 'New', backgroundColor: '#112233' };
const serum = {
  urlKey: 'serum',
  name: 'Serum',
  image: [image],
  price: 500,
  discountedPrice: 0,
  info: { prefix: 'For' },
};
const plan = { recommendationGroups: [{ kitProduct: serum }], pricingBeforeDiscount: { amount: '₹549' } };

test.each([
  [false, false, 252, 0],
  [false, true, 272, 0],
  [true, false, 84, 84],
  [true, true, 376, 84],
])('a kit of three, collapsed %s and expanded %s', (collapsed, isExpanded, whole, kitRow) => {
  const { container, spaceBelow, kit } = groupHeights({ products: 3, collapsed, isExpanded });
  expect([container + spaceBelow, kit]).toEqual([whole, kitRow]);
});

test('a product without a discount shows its price once, and opens its preview unless the plan forbids it', async () => {
  await render(<TreatmentRecommendations widgetData={{ ...plan, showProductPreviewBottomSheet: false }} />, {
    wrapper,
  });
  await fireEvent.press(screen.getByText('₹500'));
  expect(handleAppAction).not.toHaveBeenCalled();

  await screen.rerender(<TreatmentRecommendations widgetData={plan} />);
  await fireEvent.press(screen.getByText('Serum'));
  expect(handleAppAction).toHaveBeenCalledWith({
    action: 'OPEN_BOTTOM_SHEET',
    actionData: { type: 'MINI_PRODUCT_PAGE_BOTTOMSHEET', urlKey: 'serum', source: 'Form Report' },
  });
});

test('where a group has no kit, its products stay in view after the claim', async () => {
  const groups = [{ breakdownProducts: [serum] }];
  await render(
    <TreatmentRecommendationGroups collapsed showProductPreviewBottomSheet={false} recommendationGroups={groups} />,
  );
  expect(screen.getByText('Serum')).toBeOnTheScreen();
});

test('findings without a card show nothing, not even their title', async () => {
  await render(<DiagnosisCards widgetData={{ title: 'Findings', cards: [] }} />);
  expect(screen.queryByText('Findings')).toBeNull();
});

test('the link to all findings has letters of the same size in every brand', async () => {
  await render(
    <LUMOThemeProvider theme={YL_LIGHT_THEME}>
      <DiagnosisCards widgetData={{ cta: { label: 'All' }, cards: [{ id: 1 }] }} />
    </LUMOThemeProvider>,
    { wrapper },
  );
  expect(screen.getByText('All')).toHaveStyle({ fontFamily: 'Poppins-SemiBold', fontSize: 14 });
});

test.each(
  Object.entries({
    greeting: <ReportGreeting widgetData={{ line1: 'Hi', line2: 'There', ctaForApp: { icon: image } }} />,
    findings: (
      <DiagnosisCards widgetData={{ badge, cta: { label: 'All' }, cards: [{ id: 1, image, title: 'Sleep', badge }] }} />
    ),
    progression: (
      <DiagnosisProgression
        widgetData={{ diagnosisDetails: { image }, progressBar: { progressFillPercentage: 40, colors: ['#112233'] } }}
      />
    ),
    plan: <TreatmentRecommendations widgetData={plan} />,
  }),
)('spoilt data breaks no %s', async (_, widget) => {
  expect(await faultsWhenSpoilt(widget, { wrapper })).toEqual([]);
});
