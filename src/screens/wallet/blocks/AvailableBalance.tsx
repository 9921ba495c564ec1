/*
 * Shows a heading and a balance on the left and an image on the right. It keeps no state and
 * formats nothing: symbol and balance are printed as they come in.
 */
import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { ImageContainer } from '@/lumo/src/components/common/ImageContainer';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

export interface IAvailableBalanceProps {
  heading?: string;
  rupeeSymbol?: string;
  balance?: string | number;
  image?: string;
  /**
   * One optional style per part. Each is placed after the component's own style, so it overrides
   * single properties and leaves the rest.
   */
  config?: Partial<
    Record<'outerContainer' | 'container', StyleProp<ViewStyle>> &
      Record<'heading' | 'symbol' | 'balance', StyleProp<TextStyle>> & { image: StyleProp<ImageStyle> }
  >;
}

/**
 * The default covers a missing balance only, which prints as nothing. A balance of 0 is converted
 * to a string and does appear as "0".
 */
export function AvailableBalance({ heading, rupeeSymbol, balance = '', image, config }: IAvailableBalanceProps) {
  const styles = useThemedStyleSheet(getStyles);
  return (
    <View style={[styles.outerContainer, config?.outerContainer]}>
      <View accessible style={[styles.container, config?.container]}>
        <Typography variant="heading-sm-bold" style={[styles.text, config?.heading]}>
          {heading}
        </Typography>
        <View style={styles.amount}>
          <Typography variant="heading-sm-bold" style={[styles.text, config?.symbol]}>
            {rupeeSymbol}
          </Typography>
          <Typography variant="heading-md-bold" style={[styles.text, config?.balance]}>
            {String(balance)}
          </Typography>
        </View>
      </View>
      <ImageContainer image={image} config={{ image: [styles.image, config?.image] }} />
    </View>
  );
}

/**
 * flexShrink lets a long heading give way to the image instead of pushing it out of the row. The
 * baseline alignment puts symbol and balance on one line although their text variants differ in
 * size.
 */
const getStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    outerContainer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', width: '100%' },
    container: { flexShrink: 1, gap: SIZE[0.5] },
    amount: { flexDirection: 'row', alignItems: 'baseline' },
    text: { color: COLOR.TEXT.BRAND_TEXT },
    image: { width: SIZE[12], height: SIZE[12] },
  });
