/*
 * Reserves a block at the top of a page, fills it with a banner on the screens that have one, and
 * lays a back button over it. The screen's name decides both whether there is a picture and how
 * large it is. The block and the button stay when there is none.
 */
import { StyleSheet, View } from 'react-native';

import BackIcon from '@/lumo/src/components/common/BackIcon';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

export interface IThankYouImageProps {
  banner?: { image?: string };
  /** The back button runs it. */
  navigation?: () => void;
  /** "thankyou", "order" or "postorder"; any other screen gets no picture. */
  screen?: string;
}

/**
 * Each name is also a key of the styles below, so a name added here needs a style of the same
 * name.
 */
const SCREENS_WITH_PICTURE = ['thankyou', 'order', 'postorder'] as const;

/** The picture at the top of a page that follows an order, with the way back. */
export function ThankYouImage({ banner, navigation, screen }: IThankYouImageProps) {
  const styles = useThemedStyleSheet(generateStyles);
  // Narrows a free string to a key of the styles, or to undefined. The match is exact: "Order"
  // finds nothing.
  const size = SCREENS_WITH_PICTURE.find((name) => name === screen);
  return (
    <View style={styles.block}>
      {size && <OptimizedImage source={{ uri: banner?.image }} viewWidth="FULL" style={styles[size]} />}
      <CustomPressable accessibilityLabel="Back" hitSlop={10} style={styles.back} onPress={() => navigation?.()}>
        <BackIcon />
      </CustomPressable>
    </View>
  );
}

/**
 * The ratio sets the height from the width: a block 308 wide is 200 high. The button is placed
 * absolutely and takes no room from the picture.
 */
const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    block: {
      alignSelf: 'center',
      alignItems: 'center',
      width: SIZE[45],
      maxWidth: '100%',
      aspectRatio: 1.54,
      marginBottom: SIZE[1],
    },
    thankyou: { width: SIZE[9], height: SIZE[9], marginTop: SIZE[6.25], marginBottom: SIZE[2.5] },
    order: { width: '100%', height: SIZE[29], maxHeight: '100%', marginBottom: SIZE[2] },
    postorder: { width: '100%', height: '100%' },
    back: { position: 'absolute', top: SIZE[2], left: SIZE[2] },
  });
