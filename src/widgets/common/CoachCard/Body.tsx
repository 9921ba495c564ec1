/*
 * Lays out the middle of a coach's card: a divider, a row with a small icon beside the text, and a
 * banner below them. Each field is optional, because the card spreads a body that may be null. A
 * missing text or banner leaves out its `Typography`, while the divider is drawn in any case.
 */
import { StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { textOf } from '@/lumo/src/utils/serverData';

import { RenderImage } from './RenderImage';
import { RenderText } from './RenderText';

export interface ICoachBody {
  icon?: string;
  text?: string;
  banner?: { text?: string; color?: string; bgColor?: string } | null;
}

export function Body({ icon, text, banner }: ICoachBody) {
  const styles = useThemedStyleSheet(generateStyles);
  const { SECONDARY, TEXT } = useTheme().DLS.COLOR;
  // Colours sent with the banner win, and one that comes out empty gives way to the theme: `{
  // text: 'New' }` gets `TEXT.PRIMARY_TEXT` on `SECONDARY[300]`.
  const bannerColors = {
    color: textOf(banner?.color) || TEXT.PRIMARY_TEXT,
    backgroundColor: textOf(banner?.bgColor) || SECONDARY[300],
  };
  return (
    <>
      <View style={styles.divider} />
      <View style={styles.row}>
        <RenderImage image={icon} viewWidth="SMALL" styles={styles.icon} />
        <RenderText text={text} styles={styles.text} />
      </View>
      <RenderText text={banner?.text} styles={[styles.banner, bannerColors]} />
    </>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    divider: { height: SIZE[0.12], backgroundColor: COLOR.DIVIDERS.LIGHT },
    row: { flexDirection: 'row', marginHorizontal: SIZE[1], marginTop: SIZE[1] },
    icon: { width: SIZE[2], height: SIZE[2], marginEnd: SIZE[0.5] },
    text: { flex: 1 },
    banner: { padding: SIZE[1], marginTop: SIZE[1] },
  });
