/*
 * Draws an icon beside a title and a subtitle in a bordered box. The shape is declared here as
 * well, and serves both the container below and other modules that register the view themselves.
 */
import { StyleSheet, View } from 'react-native';

import { address, record, type Shaped, text } from '@/core/shape';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

export const alertMessage = record({ icon: address, title: text, subtitle: text });

/**
 * The container hands over the fields as props of their own, while the view wants them together
 * under data; this function gathers them.
 */
export const AlertMessageBoxContainer = behindShape(alertMessage, (data: WidgetProps<typeof alertMessage>) => (
  <AlertMessageBox data={data} />
));

/** A notice in a tinted box. */
export function AlertMessageBox({ data: { icon, title, subtitle } = {} }: { data?: Shaped<typeof alertMessage> }) {
  const styles = useThemedStyleSheet(generateStyles);
  const { PRIMARY } = useTheme().DLS.COLOR;
  // The box is drawn even with both texts missing. The double negation turns an empty string into
  // false, as React Native accepts no bare string directly inside a View.
  return (
    <View style={styles.box}>
      <OptimizedImage source={{ uri: icon }} viewWidth="HALF" resizeMode="contain" style={styles.icon} />
      <View style={styles.texts}>
        {!!title && (
          <Typography variant="body-base-bold" color={PRIMARY[500]}>
            {title}
          </Typography>
        )}
        {!!subtitle && (
          <Typography variant="tag-regular" color={PRIMARY[500]}>
            {subtitle}
          </Typography>
        )}
      </View>
    </View>
  );
}

/**
 * The icon has a fixed square, and the texts take the remaining width, so long ones wrap beside
 * it.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    box: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1.5],
      marginHorizontal: SIZE[2],
      marginVertical: SIZE[1],
      padding: SIZE[1.5],
      borderWidth: SIZE[0.12],
      borderColor: COLOR.PRIMARY[200],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.PRIMARY[100],
    },
    icon: { width: SIZE[5], height: SIZE[5] },
    texts: { flex: 1, gap: SIZE[0.25] },
  });
