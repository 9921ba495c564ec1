import { StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

import { ExclaimationIcon, TruckIcon } from './icons';

export interface IDeliveryToastProps {
  /** When a parcel would arrive. */
  message?: string;
  isCurrentPincodeChecked?: boolean;
  /** The link to the pincode check. */
  subtext?: string;
  isOOS?: boolean;
  oosDeliveryToastText?: string;
  /** Of the buy bar, on which the strip stands. */
  stickyPdpButtonHeight?: number;
  actions?: { handleDeliveryToastScroll?: (section: number) => void };
}

const LONGEST_IN_FULL_SIZE = 28;
/** For a page that finds its pincode check by its place. */
const PINCODE_SECTION = 7;

const variantOf = (text: string) => (text.length > LONGEST_IN_FULL_SIZE ? 'x-small' : 'tag-regular');

/** The strip over a product's buy bar: when it would arrive, or that it is sold out. */
export function DeliveryToast({
  message = '',
  isCurrentPincodeChecked = false,
  subtext = '',
  isOOS = false,
  oosDeliveryToastText = '',
  stickyPdpButtonHeight = 64,
  actions,
}: IDeliveryToastProps) {
  const styles = useThemedStyleSheet(generateStyles, { stickyPdpButtonHeight });
  const text = isOOS ? oosDeliveryToastText : message;
  const offersCheck = !isOOS && (!isCurrentPincodeChecked || !message);
  return (
    <View style={styles.strip}>
      <View testID="checkPincodeIcon">{isOOS ? <ExclaimationIcon /> : <TruckIcon />}</View>
      {!!text && (
        <Typography testID="deliveryEstimate" variant={variantOf(text)} style={styles.text}>
          {text}
        </Typography>
      )}
      {offersCheck && (
        <CustomPressable
          testID="checkPincode"
          hitSlop={8}
          onPress={() => actions?.handleDeliveryToastScroll?.(PINCODE_SECTION)}
        >
          <Typography variant={variantOf(message)} style={styles.link}>
            {subtext}
          </Typography>
        </CustomPressable>
      )}
    </View>
  );
}

const generateStyles = (
  { DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme,
  { stickyPdpButtonHeight }: { stickyPdpButtonHeight: number },
) =>
  StyleSheet.create({
    strip: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: stickyPdpButtonHeight,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: SIZE[1],
      minHeight: SIZE[4],
      paddingVertical: SIZE[0.5],
      paddingHorizontal: SIZE[2],
      borderTopLeftRadius: BORDER_RADIUS[1],
      borderTopRightRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.RATING_STAR.LIGHT,
    },
    text: { flexShrink: 1, color: COLOR.NEUTRALS.BLACK },
    link: { color: COLOR.NEUTRALS.BLACK, textDecorationLine: 'underline' },
  });
