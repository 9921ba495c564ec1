import { SCREENS } from '@/core/navigation/screenNames';
import { address, color, filledText, flag, orElse, record, text } from '@/core/shape';

export const walletNudge = record({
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
});
