/*
 * Renders a title in a rounded badge that is centred on its parent's width and hangs below the
 * bottom edge. Without a title it renders nothing. The outer view is absolute, so the badge does
 * not push the parent's other content.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

/**
 * Two pairs of props style the same two elements. The title pair comes later in each style array,
 * so titleContainerStyles beats mostPopularContainerSyles where both set a value.
 */
interface IMostPopularProps {
  title?: string;
  mostPopularContainerSyles?: StyleProp<ViewStyle>;
  titleContainerStyles?: StyleProp<ViewStyle>;
  mostPopularStyles?: StyleProp<TextStyle>;
  titleStyles?: StyleProp<TextStyle>;
}

/** A badge across an offer's lower border. */
export function MostPopular(props: IMostPopularProps) {
  const styles = useThemedStyleSheet(getStyles);
  if (!props.title) return null;
  return (
    <View style={styles.place}>
      <View style={[styles.badge, props.mostPopularContainerSyles, props.titleContainerStyles]}>
        <Typography variant="x-small" style={[styles.title, props.mostPopularStyles, props.titleStyles]}>
          {props.title}
        </Typography>
      </View>
    </View>
  );
}

/**
 * A left and right of 0 stretch the outer view over the full width, which lets alignItems centre a
 * badge that is only as wide as its text.
 */
const getStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    place: { position: 'absolute', bottom: -14, left: 0, right: 0, alignItems: 'center' },
    badge: {
      paddingHorizontal: SIZE[1.5],
      paddingVertical: SIZE[0.75],
      borderRadius: BORDER_RADIUS[3],
      backgroundColor: COLOR.PRIMARY[500],
    },
    title: { color: COLOR.NEUTRALS.WHITE },
  });
