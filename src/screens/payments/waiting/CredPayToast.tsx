/*
 * Draws a black strip with a badge, an offer, a divider, a call to check out and an arrow, all of
 * it one pressable. A press goes to the caller's onCredCheckout, and does nothing when none is
 * given.
 */
import { StyleSheet, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { imageUrl } from '@/config/origins';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

/**
 * A default replaces a prop only when it is undefined. An empty image or checkoutText therefore
 * removes that element, while an empty offerText still takes up the free space of the row.
 */
export interface ICredPayToastProps {
  image?: string;
  offerText?: string;
  checkoutText?: string;
  actions?: { onCredCheckout?: () => void };
}

/** Invites the customer to check out with CRED. */
export function CredPayToast({
  image = imageUrl('cred-badge'),
  offerText = 'Get 5% extra off one click access',
  checkoutText = 'Checkout with CRED',
  actions,
}: ICredPayToastProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { WHITE } = useTheme().DLS.COLOR.NEUTRALS;
  return (
    <CustomPressable style={styles.strip} onPress={() => actions?.onCredCheckout?.()}>
      {!!image && (
        <OptimizedImage source={{ uri: image }} viewWidth="SMALL" resizeMode="contain" style={styles.badge} />
      )}
      <Typography variant="tag-regular" color={WHITE} style={styles.offer}>
        {offerText}
      </Typography>
      <View style={styles.divider} />
      {!!checkoutText && (
        <Typography variant="tag-bold" color={WHITE}>
          {checkoutText}
        </Typography>
      )}
      <ArrowIcon color={WHITE} />
    </CustomPressable>
  );
}

/**
 * In a 14 by 14 box the shaft runs from (1,7) to (13,7) and the head from (8,2) over (13,7) to
 * (8,12).
 */
function ArrowIcon({ color }: { color: string }) {
  return (
    <Svg width={14} height={14} viewBox="0 0 14 14" fill="none">
      <Path d="M1 7h12M8 2l5 5-5 5" stroke={color} strokeWidth={1.5} strokeLinecap="round" strokeLinejoin="round" />
    </Svg>
  );
}

/**
 * The offer's flex pushes what follows it to the right end. The divider has no height of its own,
 * so without alignSelf 'stretch' it would vanish in a row that centres its items.
 */
const generateStyles = ({ DLS: { COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    strip: {
      width: '100%',
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1],
      padding: SIZE[1.5],
      backgroundColor: COLOR.NEUTRALS.BLACK,
    },
    badge: { width: SIZE[5], height: SIZE[3.5] },
    offer: { flex: 1 },
    divider: { alignSelf: 'stretch', width: STROKE[1], backgroundColor: COLOR.NEUTRALS.WHITE },
  });
