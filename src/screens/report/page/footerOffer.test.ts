import { footerOffer } from './footerOffer';

const primaryAction = { nudge: 'Ready', primaryCta: { label: 'Go' } };
const kit = (swipeButtonData: object = {}) => ({
  nudge: 'Save',
  swipeButtonData: { label: 'Swipe', ...swipeButtonData },
});
const SWIPE = { control: 'swipe', label: 'Swipe', nudge: 'Save' };
const PLAIN = { control: 'proceed', label: 'Go', nudge: 'Ready' };

test.each([
  ['a kit', true, kit(), false, SWIPE],
  ['a claimed kit', true, kit(), true, { control: 'proceed', label: 'Go' }],
  [
    'a static button',
    true,
    kit({ useStaticButton: true, staticButtonLabel: 'Claim' }),
    false,
    { control: 'claim-button', label: 'Claim', nudge: 'Save' },
  ],
  ['a static button without a label', true, kit({ useStaticButton: true }), false, SWIPE],
  ['kitting off', false, kit(), false, PLAIN],
  ['empty kit data', true, {}, false, PLAIN],
  ['no kit data after an earlier claim', true, undefined, true, PLAIN],
])('the footer of %s', (_, enableKitting, kitDiscountData, isClaimed, offer) => {
  expect(footerOffer({ enableKitting, kitDiscountData, primaryAction }, isClaimed)).toEqual(offer);
});

test('after a claim the way to the plan stands open whatever its label, and before one only by a label', () => {
  const unnamed = { nudge: 'Ready', primaryCta: { label: '' } };
  const claimed = { enableKitting: true, kitDiscountData: kit() };
  expect(footerOffer({ primaryAction: unnamed }, false)).toEqual({ nudge: 'Ready' });
  expect(footerOffer({ ...claimed, primaryAction: unnamed }, true)).toEqual({ control: 'proceed', label: '' });
  expect(footerOffer(claimed, true)).toEqual({});
});
