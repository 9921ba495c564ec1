import { ActivityIndicator, StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import { TickIcon } from '@/lumo/src/components/common/TickIcon';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

import { type IWalletCalloutProps, useWalletCallout } from './useWalletCallout';
import { WalletRechargeBs } from './WalletRechargeBs';

/** The strip above the cart's footer by which the wallet pays for the order, or is topped up. */
export function WalletCallout({ state = {}, actions }: IWalletCalloutProps) {
  const { display, title, subtitle, buttonText, isApplied = false, isApplyingDiscount = false } = state;
  const styles = useThemedStyleSheet(generateStyles);
  const { NEUTRALS, PILLS, PRIMARY, TEXT } = useTheme().DLS.COLOR;
  const callout = useWalletCallout({ state, actions });
  if (!display) return null;

  return (
    <View style={styles.strip}>
      <CustomPressable
        accessibilityRole="checkbox"
        aria-checked={isApplied}
        aria-busy={isApplyingDiscount}
        style={styles.choice}
        onPress={callout.handleWalletCheck}
      >
        {isApplyingDiscount ? (
          <ActivityIndicator color={PILLS.TEXT_ICON_DISABLED} />
        ) : (
          <View style={[styles.box, isApplied && styles.tickedBox]}>
            {isApplied && <TickIcon width={12} height={12} stroke={NEUTRALS.WHITE} />}
          </View>
        )}
        <View style={styles.texts}>
          {!!title && <Typography variant="body-base-bold">{title}</Typography>}
          {!!subtitle && (
            <Typography variant="tag-regular" color={callout.isRechargeCallout ? TEXT.SECONDARY_TEXT : PRIMARY[500]}>
              {subtitle}
            </Typography>
          )}
        </View>
      </CustomPressable>
      {!!buttonText && (
        <CustomPressable hitSlop={6} style={styles.button} onPress={callout.handleRechargeCalloutClick}>
          <Typography variant="cta-label-sm" color={PRIMARY[500]}>
            {buttonText}
          </Typography>
        </CustomPressable>
      )}
      <WalletRechargeBs
        state={{ ...state.bottomSheetData, showRechargeBS: callout.showRechargeBS, source: 'cart callout' }}
        actions={{ handleClose: callout.handleCloseWalletRechargeBs }}
      />
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    strip: {
      flexDirection: 'row',
      alignItems: 'center',
      borderBottomWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
    },
    choice: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1.5],
      minHeight: SIZE[6.5],
      paddingLeft: SIZE[2],
      paddingRight: SIZE[1],
      paddingVertical: SIZE[1],
    },
    box: {
      alignItems: 'center',
      justifyContent: 'center',
      width: SIZE[2.5],
      height: SIZE[2.5],
      borderWidth: STROKE[2],
      borderColor: COLOR.PILLS.TEXT_ICON_DISABLED,
      borderRadius: BORDER_RADIUS[0.5],
    },
    tickedBox: { borderColor: COLOR.PRIMARY[500], backgroundColor: COLOR.PRIMARY[500] },
    texts: { flex: 1 },
    button: {
      marginRight: SIZE[2],
      paddingHorizontal: SIZE[1.5],
      paddingVertical: SIZE[0.75],
      borderWidth: STROKE[2],
      borderColor: COLOR.PRIMARY[500],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.NEUTRALS.WHITE,
    },
  });
