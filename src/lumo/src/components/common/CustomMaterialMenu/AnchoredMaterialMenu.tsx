import { noop } from 'es-toolkit';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import { type ITheme, textVariant } from '../../../theme';
import CustomPressable from '../CustomPressable';
import OptimizedImage from '../OptimizedImage';
import { PopupMenu } from './PopupMenu';

interface IAnchoredMaterialMenuProps {
  visible?: boolean;
  showMenu?: () => void;
  hideMenu?: () => void;
  isIcon?: boolean;
  iconUrl?: string;
  menuText?: string;
  textStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
}

export function generateStyles(theme: ITheme) {
  const { SIZE } = theme.DLS;
  const { fontFamily, fontSize } = textVariant(theme, 'body-base-light');
  return StyleSheet.create({ icon: { width: SIZE[3.5], height: SIZE[3.5] }, text: { fontFamily, fontSize } });
}

/** A menu next to the text or picture that opens it. */
export function AnchoredMaterialMenu({
  visible = false,
  showMenu = noop,
  hideMenu = noop,
  isIcon = false,
  iconUrl = '',
  menuText = '',
  textStyle,
  children,
}: IAnchoredMaterialMenuProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const hasAnchor = !!(isIcon ? iconUrl : menuText);
  const anchor = hasAnchor && (
    <CustomPressable
      accessibilityLabel={isIcon ? 'More options' : undefined}
      aria-expanded={visible}
      hitSlop={14}
      onPress={() => showMenu()}
    >
      {isIcon ? (
        <OptimizedImage source={{ uri: iconUrl }} viewWidth="SMALL" style={styles.icon} />
      ) : (
        <Text allowFontScaling={false} style={[styles.text, textStyle]}>
          {menuText}
        </Text>
      )}
    </CustomPressable>
  );
  return (
    <PopupMenu visible={visible} anchor={anchor} onRequestClose={() => hideMenu()}>
      {children}
    </PopupMenu>
  );
}
