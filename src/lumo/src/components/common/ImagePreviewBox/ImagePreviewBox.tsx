import { noop } from 'es-toolkit';
import { View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import { useTheme } from '../../../theme';
import { convertHexToRGBA } from '../../../utils';
import AppModal from '../AppModal';
import CloseIcon from '../CloseIcon';
import CustomPressable from '../CustomPressable';
import OptimizedImage from '../OptimizedImage';
import Typography from '../Typography';
import { generateStyles } from './ImagePreviewBox.styles';

export interface IImagePreviewBoxProps {
  modalVisible?: boolean;
  setModalVisible?: (visible: boolean) => void;
  heading?: string;
  /** Address of the photo. */
  file?: string;
}

/** One photo over the whole screen, under a heading. */
export function ImagePreviewBox({
  modalVisible = false,
  setModalVisible = noop,
  heading,
  file = '',
}: IImagePreviewBoxProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { BACKGROUND, NEUTRALS } = useTheme().DLS.COLOR;
  const close = () => setModalVisible(false);
  const cross = <CloseIcon size={styles.close.width} fill={NEUTRALS.BLACK} strokeColor={NEUTRALS.WHITE} />;
  return (
    <AppModal
      visible={modalVisible}
      animationType="none"
      position="center"
      backdropColor={convertHexToRGBA(NEUTRALS.BLACK, 0.9)}
      onBackButtonPress={close}
    >
      <View style={styles.box}>
        <View style={styles.heading}>
          <Typography variant="tag-bold" color={BACKGROUND[100]}>
            {heading}
          </Typography>
        </View>
        <View style={styles.photo}>
          {file ? (
            <OptimizedImage source={{ uri: file }} viewWidth="FULL" resizeMode="contain" style={styles.image} />
          ) : (
            cross
          )}
        </View>
      </View>
      <CustomPressable accessibilityLabel="Close" hitSlop={4} style={styles.close} onPress={close}>
        {cross}
      </CustomPressable>
    </AppModal>
  );
}
