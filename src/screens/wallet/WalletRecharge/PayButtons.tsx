import { StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';

import type { ITopUpPage } from '../top-up/pageShape';

interface IPayButtonsProps extends Pick<ITopUpPage, 'button' | 'noCostEmi'> {
  enableNCEButton: boolean;
  isDisabled: boolean;
  onPay: () => void;
  onPayInInstalments: () => void;
}

export function PayButtons({ button, noCostEmi, enableNCEButton, isDisabled, ...actions }: IPayButtonsProps) {
  const styles = useThemedStyleSheet(getStyles);
  const { NEUTRALS, PRIMARY, TEXT } = useTheme().DLS.COLOR;
  const pay = {
    label: button?.label,
    subText: button?.subText,
    color: button?.color ?? NEUTRALS.WHITE,
    subTextColor: button?.subTextColor ?? NEUTRALS.WHITE,
    backgroundColor: button?.background ?? PRIMARY[500],
    onPress: actions.onPay,
  };
  const instalments = {
    label: noCostEmi?.buttonLabel,
    subText: noCostEmi?.buttonSubText,
    color: noCostEmi?.buttonLabelColor ?? TEXT.BRAND_TEXT,
    subTextColor: noCostEmi?.buttonSubTextColor ?? TEXT.BRAND_TEXT,
    backgroundColor: noCostEmi?.buttonBgColor ?? convertHexToRGBA(PRIMARY[500], 0.5),
    onPress: actions.onPayInInstalments,
  };
  const buttons = enableNCEButton ? [pay, instalments] : [pay];
  return (
    <View style={styles.row}>
      {buttons.map(({ label, subText, color, subTextColor, backgroundColor, onPress }, place) => (
        <CustomPressable
          key={place}
          disabled={isDisabled}
          style={[styles.button, { backgroundColor }]}
          onPress={onPress}
        >
          <Typography variant="body-base-regular" color={color} style={styles.text}>
            {label}
          </Typography>
          {!!subText && (
            <Typography variant="tag-regular" color={subTextColor} style={styles.text}>
              {subText}
            </Typography>
          )}
        </CustomPressable>
      ))}
    </View>
  );
}

const getStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      gap: SIZE[1],
      paddingHorizontal: SIZE[2],
      paddingVertical: SIZE[1.5],
      borderTopWidth: STROKE[2],
      borderTopColor: COLOR.DIVIDERS.LIGHT,
    },
    button: { flex: 1, justifyContent: 'center', minHeight: SIZE[6], padding: SIZE[1], borderRadius: BORDER_RADIUS[2] },
    text: { textAlign: 'center' },
  });
