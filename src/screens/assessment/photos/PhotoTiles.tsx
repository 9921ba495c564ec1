/*
 * Lays the left and right photo tiles side by side, both with the same actions. While isUploading
 * is true both are disabled, so the photos can't be swapped during the upload; left undefined, it
 * asks for no such lock.
 */
import { View } from 'react-native';

import IASingleImageUpload, { type IASingleImageUploadProps } from '@/lumo/src/components/common/IASingleImageUpload';
import { useTheme } from '@/lumo/src/theme';
import { LEFT, RIGHT } from '@/shared/assessment/useUploadImages';

interface IPhotoTilesProps extends Pick<IASingleImageUploadProps, 'actions'> {
  isUploading?: boolean;
}

export function PhotoTiles({ isUploading, actions }: IPhotoTilesProps) {
  const { SIZE } = useTheme().DLS;
  return (
    <View style={{ flexDirection: 'row', gap: SIZE[2], width: '100%', maxWidth: SIZE[52], alignSelf: 'center' }}>
      <IASingleImageUpload state={{ data: LEFT, isDisabled: isUploading }} actions={actions} />
      <IASingleImageUpload state={{ data: RIGHT, isDisabled: isUploading }} actions={actions} />
    </View>
  );
}
