import { noop } from 'es-toolkit';
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Platform, type StyleProp, View, type ViewStyle } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import AppModal from '../AppModal';
import CustomPressable from '../CustomPressable';
import OptimizedImage from '../OptimizedImage';
import { generateStyles } from './BaseBottomSheet.styles';

export interface IBaseBottomSheetProps {
  visible?: boolean;
  children?: ReactNode;
  /** Picture of a close button above the sheet, which does what `onBackdropPress` does. Without one there is no button. */
  crossIcon?: string;
  onBackdropPress?: () => void;
  onBackButtonPress?: () => void;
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
  const styles = useThemedStyleSheet(generateStyles, { heightPercentage, backgroundColor });
  return (
    <>
      {!!crossIcon && (
        <CustomPressable accessibilityLabel="Close" style={styles.close} onPress={() => onBackdropPress()}>
          <OptimizedImage source={{ uri: crossIcon }} viewWidth="SMALL" style={styles.closeIcon} />
        </CustomPressable>
      )}
      <View style={[styles.container, containerStyle]}>
        {showDash && <View testID="dash" style={styles.dash} />}
        {children}
      </View>
    </>
  );
}

/** The app's standard sheet. Whoever opens it closes it, by `visible`. */
export function BaseBottomSheet({ visible, onBackButtonPress, onBackdropPress, ...content }: IBaseBottomSheetProps) {
  return (
    <AppModal visible={visible} onBackButtonPress={onBackButtonPress} onBackdropPress={onBackdropPress}>
      <KeyboardAvoidingView behavior="padding" enabled={Platform.OS === 'ios'}>
        <BottomSheetContent {...content} onBackdropPress={onBackdropPress} />
      </KeyboardAvoidingView>
    </AppModal>
  );
}
