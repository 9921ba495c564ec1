import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { toast } from '@/core/toast';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import DashedChip from '@/lumo/src/components/common/DashedChip';
import { TickIcon } from '@/lumo/src/components/common/TickIcon';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { copyToClipboard } from '@/platform/clipboard';

export interface ICouponCopyProps {
  /** The code. */
  copyText?: string;
  /** With "apply" the button applies the code; with anything else it copies it. */
  buttonFunctionality?: string;
  /** The cart's coupon. */
  couponDetails?: { isApplied?: boolean; value?: string };
  /** False when the cart's coupon was refused. */
  isValidCoupon?: boolean;
  handleCouponDiscount: (isApply: boolean, code: string) => unknown;
  handleIncentiveButtonClicked: (buttonLabel: string, code: string) => void;
}

const APPLYING = { idle: 'Apply', done: 'Applied' };
const COPYING = { idle: 'Copy', done: 'Copied' };
/** In milliseconds. */
const COPIED_FOR = 1500;

/** A coupon's code, with a button that applies or copies it. */
export function CouponCopy({
  copyText = '',
  buttonFunctionality,
  couponDetails: { isApplied = false, value } = {},
  isValidCoupon = true,
  handleCouponDiscount,
  handleIncentiveButtonClicked,
}: ICouponCopyProps) {
  const styles = useThemedStyleSheet(getCouponStyles);
  const { NEUTRALS, SUCCESS } = useTheme().DLS.COLOR;
  const applies = buttonFunctionality === 'apply';
  const labels = applies ? APPLYING : COPYING;

  // What a copy shows holds until the code or the cart's coupon changes.
  const situation = JSON.stringify([copyText, isApplied, value, isValidCoupon]);
  const [copying, setCopying] = useState<{ situation: string; isDone: boolean }>();
  if (copying && copying.situation !== situation) setCopying(undefined);
  const isDone = copying?.isDone ?? (isApplied && value === copyText && isValidCoupon);

  const timers = useRef<ReturnType<typeof setTimeout>[]>([]);
  useEffect(() => () => timers.current.forEach(clearTimeout), []);

  async function copy(): Promise<void> {
    const end = () => setCopying({ situation, isDone: false });
    setCopying({ situation, isDone: true });
    timers.current.push(setTimeout(end, COPIED_FOR));
    if (await copyToClipboard(copyText)) return;
    end();
    toast('warning', 'The code could not be copied.');
  }

  function press(): void {
    if (!applies) void copy();
    else handleCouponDiscount(true, copyText);
    handleIncentiveButtonClicked(labels.idle, copyText);
  }

  const chip = {
    textColor: SUCCESS[500],
    textColorOpacity: 1,
    backgroundColor: NEUTRALS.WHITE,
    width: '55%',
    height: '46px',
    letterSpacing: 2,
    marginBottom: 0,
  };
  return (
    <View style={styles.row}>
      <DashedChip label={copyText} config={chip} />
      <CustomPressable disabled={applies && isDone} style={styles.button} onPress={press}>
        {isDone && <TickIcon width={20} height={14} strokeWidth={1.5} />}
        <Typography variant="cta-label-sm" color={NEUTRALS.WHITE}>
          {isDone ? labels.done : labels.idle}
        </Typography>
      </CustomPressable>
    </View>
  );
}

const getCouponStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', width: '100%' },
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: SIZE[0.5],
      width: '43%',
      height: SIZE[5.75],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.PRIMARY[500],
    },
  });
