/*
 * Shows a menu in a modal, next to the view that anchors it. Opening it measures the anchor in the
 * window, the scroll view reports how tall the rows are, and `placeMenu` turns both into a
 * position and size limits. Whether it is open belongs to the caller: the backdrop and the back
 * button just ask through `onRequestClose`.
 */
import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { type HostInstance, ScrollView, View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import { useTheme } from '../../../theme';
import AppModal from '../AppModal';
import CustomPressable from '../CustomPressable';
import Typography from '../Typography';
import { type Frame, placeMenu } from './placeMenu';
import { generateStyles } from './PopupMenu.styles';

interface PopupMenuProps {
  visible: boolean;
  anchor: ReactNode;
  /** The customer leaves the menu without choosing. */
  onRequestClose: () => void;
  children?: ReactNode;
}

export function PopupMenu({ visible, anchor, onRequestClose, children }: PopupMenuProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { window } = useTheme().DIMENSION;
  // Its view is `collapsable={false}`, as Android could otherwise flatten it away and leave
  // nothing to measure.
  const anchorView = useRef<HostInstance>(null);
  const [frame, setFrame] = useState<Frame>({ x: 0, y: 0, width: 0, height: 0 });
  // While this is still 0, a menu with room below its anchor opens downwards; the real height may
  // then move it above.
  const [height, setHeight] = useState(0);
  // Measures again at each opening, as the anchor may have scrolled since, and when the window
  // changes its size while the menu is open.
  useLayoutEffect(() => {
    if (visible) anchorView.current?.measureInWindow((x, y, width, height) => setFrame({ x, y, width, height }));
  }, [visible, window.width, window.height]);

  return (
    <>
      <View ref={anchorView} collapsable={false}>
        {anchor}
      </View>
      <AppModal
        visible={visible}
        position="free"
        backdropColor="transparent"
        onBackButtonPress={onRequestClose}
        onBackdropPress={onRequestClose}
      >
        <View role="menu" style={[styles.menu, placeMenu(frame, window, height)]}>
          <ScrollView onContentSizeChange={(_, contentHeight) => setHeight(contentHeight)}>{children}</ScrollView>
        </View>
      </AppModal>
    </>
  );
}

export function MenuItem({ label, onPress }: { label: string; onPress: () => void }) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <CustomPressable accessibilityRole="menuitem" style={styles.item} onPress={onPress}>
      <Typography variant="body-base-light">{label}</Typography>
    </CustomPressable>
  );
}

export function MenuDivider() {
  return <View testID="menuDivider" style={useThemedStyleSheet(generateStyles).divider} />;
}
