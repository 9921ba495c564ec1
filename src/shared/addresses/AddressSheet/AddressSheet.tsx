import { type ReactNode, use, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { BottomSheetContent } from '@/lumo/src/components/common/BaseBottomSheet';
import BottomSheet from '@/lumo/src/components/common/BottomSheet';
import CloseIcon from '@/lumo/src/components/common/CloseIcon';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

interface IAddressSheetProps {
  visible: boolean;
  /** Of the panel, without what the system's bar covers. */
  maxHeight: number;
  /** The close button and the backdrop. */
  onClose: () => void;
  onBackButtonPress?: () => void;
  children: ReactNode;
}

const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({ close: { alignSelf: 'center', padding: SIZE[1] } });

/** Closes at the first touch. A screen reader's press comes without one. */
function CloseButton({ onClose }: Pick<IAddressSheetProps, 'onClose'>) {
  const styles = useThemedStyleSheet(generateStyles);
  const { COLOR, SIZE } = useTheme().DLS;
  const wasTouched = useRef(false);

  function touch(): void {
    wasTouched.current = true;
    onClose();
  }

  function press(): void {
    if (!wasTouched.current) onClose();
    wasTouched.current = false;
  }

  return (
    <CustomPressable accessibilityLabel="Close" style={styles.close} onPressIn={touch} onPress={press}>
      <CloseIcon size={SIZE[4]} strokeColor={COLOR.PRIMARY[500]} circleStrokeColor={COLOR.PRIMARY[500]} />
    </CustomPressable>
  );
}

/** The frame in which a list of addresses comes up. */
export function AddressSheet({
  visible,
  maxHeight,
  onClose,
  onBackButtonPress = onClose,
  children,
}: IAddressSheetProps) {
  const bottomInset = use(SafeAreaInsetsContext)?.bottom ?? 0;
  return (
    <BottomSheet visible={visible} onBackButtonPress={onBackButtonPress} onBackdropPress={onClose}>
      <CloseButton onClose={onClose} />
      <BottomSheetContent showDash={false} containerStyle={{ maxHeight: maxHeight + bottomInset }}>
        {children}
      </BottomSheetContent>
    </BottomSheet>
  );
}
