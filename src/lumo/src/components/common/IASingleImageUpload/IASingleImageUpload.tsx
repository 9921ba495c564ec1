import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import { useTheme } from '../../../theme';
import CloseIcon from '../CloseIcon';
import CustomPressable from '../CustomPressable';
import ModalView from '../ModalView';
import OptimizedImage from '../OptimizedImage';
import Typography from '../Typography';
import { AddIcon } from './AddIcon';
import { getImage, type PickedImage } from './getImage';
import { generateStyles } from './IASingleImageUpload.styles';

export interface IASingleImageUploadProps {
  state?: {
    /** Names the slot that this tile fills. */
    data?: unknown;
    /** What is in it stays, as while it is being sent. */
    isDisabled?: boolean;
  };
  actions?: {
    onImagesSubmit?: (image: PickedImage) => void;
    onImageCancelled?: (id: string) => void;
  };
}

/** iOS opens no picker over a modal that is still on its way out. */
const UNTIL_CHOOSER_IS_GONE = 500;

const SOURCES = [
  { label: 'Choose From Gallery', isCamera: false },
  { label: 'Choose From Camera', isCamera: true },
];

/** A square in which the customer puts one photo. What is done with it is the caller's affair. */
export function IASingleImageUpload({ state, actions }: IASingleImageUploadProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { COLOR, SIZE } = useTheme().DLS;
  const [image, setImage] = useState<PickedImage | null>(null);
  const [isChoosing, setIsChoosing] = useState(false);

  function choose(isCamera: boolean) {
    setIsChoosing(false);
    const pick = { data: state?.data, setSelectedImage: setImage, onImagesSubmit: actions?.onImagesSubmit, isCamera };
    setTimeout(() => void getImage(pick), UNTIL_CHOOSER_IS_GONE);
  }

  function cancel({ id }: PickedImage) {
    actions?.onImageCancelled?.(id);
    setImage(null);
  }

  return (
    <View style={styles.tile}>
      <CustomPressable
        testID="uploadImageTile"
        accessibilityLabel="uploadImageTile"
        disabled={state?.isDisabled}
        style={styles.content}
        onPress={() => setIsChoosing(true)}
      >
        {image ? (
          <OptimizedImage source={{ uri: image.uri }} viewWidth="FULL" style={StyleSheet.absoluteFill} />
        ) : (
          <AddIcon />
        )}
      </CustomPressable>
      {image && !state?.isDisabled && (
        <CustomPressable
          testID="canceluploadedImage"
          accessibilityLabel="canceluploadedImage"
          hitSlop={SIZE[1]}
          style={styles.cancel}
          onPress={() => cancel(image)}
        >
          <CloseIcon size={SIZE[3]} strokeColor={COLOR.TEXT.SECONDARY_TEXT} />
        </CustomPressable>
      )}
      <ModalView modalVisible={isChoosing} setModalVisible={setIsChoosing}>
        <Typography variant="body-base-bold">Choose Image</Typography>
        {SOURCES.map(({ label, isCamera }) => (
          <CustomPressable key={label} style={styles.source} onPress={() => choose(isCamera)}>
            <Typography variant="body-base-regular">{label}</Typography>
          </CustomPressable>
        ))}
      </ModalView>
    </View>
  );
}
