import { noop } from 'es-toolkit';
import { use } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { useThemedStyleSheet } from '../../../hooks';
import AppModal, { type IBottomSheetProps } from '../AppModal';
import CloseIcon from '../CloseIcon';
import CustomPressable from '../CustomPressable';
import { generateStyles } from './BaseBottomSheet.styles';

export interface IBaseBottomSheetProps extends IBottomSheetProps {
  /** Picture of a close button above the sheet, which does what `onBackdropPress` does. Without one there is no button. */
  crossIcon?: string;
  backgroundColor?: string;
  /** The small bar at the top of the sheet. */
  showDash?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** The largest share of the window's height that the sheet may take. */
  heightPercentage?: number;
}

type IBottomSheetContentProps = Omit<IBaseBottomSheetProps, 'visible' | 'onBackButtonPress'>;

export function BottomSheetContent({
  children,
  crossIcon,
  onBackdropPress = noop,
  backgroundColor,
  showDash = true,
  containerStyle,
  heightPercentage = 0.9,
}: IBottomSheetContentProps) {
  const bottomInset = use(SafeAreaInsetsContext)?.bottom;
  const styles = useThemedStyleSheet(generateStyles, { heightPercentage, backgroundColor, bottomInset });
  return (
    <>
      {!!crossIcon && (
        <CustomPressable accessibilityLabel="Close" hitSlop={2} style={styles.close} onPress={() => onBackdropPress()}>
          <CloseIcon picture={crossIcon} size={styles.closeIcon.width} />
        </CustomPressable>
      )}
      <View style={[styles.container, containerStyle]}>
        {showDash && <View testID="dash" style={styles.dash} />}
        {children}
        {!!bottomInset && <View style={styles.systemBar} />}
      </View>
    </>
  );
}

/** The app's standard sheet. Whoever opens it closes it, by `visible`. */
export function BaseBottomSheet({ visible, onBackButtonPress, onBackdropPress, ...content }: IBaseBottomSheetProps) {
  return (
    <AppModal visible={visible} onBackButtonPress={onBackButtonPress} onBackdropPress={onBackdropPress}>
      <BottomSheetContent {...content} onBackdropPress={onBackdropPress} />
    </AppModal>
  );
}
