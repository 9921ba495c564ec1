import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import type { ITheme } from '../../../theme';
import Typography from '../../common/Typography';
import IconButton from '../IconButton';
import { BackIcon } from '../icons';

export interface IAppLayoutProps {
  title?: string;
  hideHeader?: boolean;
  showBackButton?: boolean;
  /** Neither header nor ground: for a sheet through which the screen below shows. */
  isTransparent?: boolean;
  onBackPress?: () => void;
  children?: ReactNode;
}

/** The frame of a screen that does without the app's top bar. */
export function AppLayout({
  title,
  hideHeader = false,
  showBackButton = false,
  isTransparent = false,
  onBackPress,
  children,
}: IAppLayoutProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={[styles.frame, !isTransparent && styles.ground]}>
      {!hideHeader && !isTransparent && (
        <View style={styles.header}>
          {showBackButton && (
            <IconButton accessibilityLabel="Back" onPress={() => onBackPress?.()}>
              <BackIcon size={24} />
            </IconButton>
          )}
          {!!title && (
            <Typography
              role="heading"
              variant="subheading-bold"
              numberOfLines={1}
              style={[styles.title, !showBackButton && styles.loneTitle]}
            >
              {title}
            </Typography>
          )}
        </View>
      )}
      <View style={styles.frame}>{children}</View>
    </View>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    frame: { flex: 1 },
    ground: { backgroundColor: COLOR.BACKGROUND[500] },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      height: SIZE[7],
      paddingHorizontal: SIZE[0.75],
      borderBottomWidth: STROKE[2],
      borderBottomColor: COLOR.DIVIDERS.LIGHT,
    },
    title: { flexShrink: 1 },
    loneTitle: { marginStart: SIZE[1.25] },
  });
