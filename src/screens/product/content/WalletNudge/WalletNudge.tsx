/*
 * Draws a strip with an icon, a title, an offer and a button for topping up the wallet. Texts,
 * target screen and colours may come from the data, with a default for the button's label, the
 * screen and the colours. The component does not navigate: a press passes the label and the screen
 * name to the action. The colours are read in two places, in the styles for boxes and borders and
 * in the component for the texts.
 */
import { StyleSheet, View } from 'react-native';

import { SCREENS } from '@/core/navigation/screenNames';
import type { Shaped } from '@/core/shape';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { behindShape } from '@/widgets/runtime';

import { walletNudge } from './shape';

/**
 * The shape turns down data whose shouldShow is false, and the component checks the flag once more
 * for callers that render it directly.
 */
export const WalletNudgeContainer = behindShape(walletNudge, WalletNudge);

interface IWalletNudgeProps extends Shaped<typeof walletNudge> {
  /**
   * Receives the label as shown and the screen to open, defaults included: with neither in the
   * data, the label is 'Recharge wallet' and the screen is the one for recharging.
   */
  actions?: { onWalletNudgePress?: (label: string, screenName: string) => void };
}

/** Invites the customer to top up their wallet. */
export function WalletNudge({
  shouldShow = true,
  icon,
  title,
  offerText,
  CTALabel = 'Recharge wallet',
  screenName = SCREENS.WALLET_RECHARGE,
  color,
  actions,
}: IWalletNudgeProps) {
  // Just color is passed on, as it is the one prop on which the styles depend.
  const styles = useThemedStyleSheet(generateStyles, { color });
  const { PRIMARY, TEXT } = useTheme().DLS.COLOR;
  // A missing flag has become true by now, so it shows the strip. The return stays after the hooks
  // to keep their order.
  if (!shouldShow) return null;
  return (
    <View style={styles.row}>
      <View style={styles.iconBox}>
        <OptimizedImage source={{ uri: icon }} viewWidth="SMALL" resizeMode="contain" style={styles.icon} />
      </View>
      <View style={styles.column}>
        <View style={styles.line}>
          <Typography variant="body-base-regular" color={color?.titleColor ?? TEXT.PRIMARY_TEXT}>
            <RenderHtml>{title}</RenderHtml>
          </Typography>
          <Typography variant="body-base-bold" color={color?.offerTextColor ?? TEXT.BRAND_TEXT}>
            <RenderHtml>{offerText}</RenderHtml>
          </Typography>
        </View>
        <CustomPressable
          hitSlop={6}
          style={styles.button}
          onPress={() => actions?.onWalletNudgePress?.(CTALabel, screenName)}
        >
          <Typography variant="cta-label-sm" color={color?.CTAColor ?? PRIMARY[500]}>
            {CTALabel}
          </Typography>
        </CustomPressable>
      </View>
    </View>
  );
}

WalletNudge.actions = ['onWalletNudgePress'];

/**
 * Each colour falls back by itself, so data with nothing but a CTAColor changes the button's
 * border and label and leaves the rest to the theme. By default the button has the same background
 * as the strip and shows as an outline. The line of texts is at least as high as the icon's box,
 * which keeps a single line level with the icon.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme, { color }: Pick<IWalletNudgeProps, 'color'>) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      width: '100%',
      gap: SIZE[1],
      padding: SIZE[2],
      backgroundColor: color?.backgroundColor ?? COLOR.BACKGROUND[200],
    },
    iconBox: { width: SIZE[3], height: SIZE[3] },
    icon: { width: '100%', height: '100%' },
    column: { flex: 1, gap: SIZE[1] },
    line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: SIZE[0.5], minHeight: SIZE[3] },
    button: {
      alignSelf: 'flex-start',
      paddingHorizontal: SIZE[2],
      paddingVertical: SIZE[1],
      borderWidth: SIZE[0.12],
      borderColor: color?.CTAColor ?? COLOR.PRIMARY[500],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: color?.CTABgColor ?? COLOR.BACKGROUND[200],
    },
  });
