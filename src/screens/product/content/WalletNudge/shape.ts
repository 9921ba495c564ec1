import { SCREENS } from '@/core/navigation/screenNames';
import { address, color, filledText, flag, orElse, provided, record, text } from '@/core/shape';

export const walletNudge = provided(
  record({
    shouldShow: orElse(flag, true),
    icon: address,
    /** Both may hold simple markup. */
    title: text,
    offerText: text,
    CTALabel: orElse(filledText, 'Recharge wallet'),
    screenName: orElse(filledText, SCREENS.WALLET_RECHARGE),
    color: record({
      backgroundColor: color,
      titleColor: color,
      offerTextColor: color,
      CTAColor: color,
      CTABgColor: color,
    }),
  }),
  ({ shouldShow }) => shouldShow,
);
