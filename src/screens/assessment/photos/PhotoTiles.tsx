import { View } from 'react-native';

import IASingleImageUpload, { type IASingleImageUploadProps } from '@/lumo/src/components/common/IASingleImageUpload';
import { useTheme } from '@/lumo/src/theme';
import { LEFT, RIGHT } from '@/shared/assessment/useUploadImages';

export function PhotoTiles({ actions }: Pick<IASingleImageUploadProps, 'actions'>) {
  const { SIZE } = useTheme().DLS;
  return (
    <View style={{ flexDirection: 'row', gap: SIZE[2], width: '100%', maxWidth: SIZE[52], alignSelf: 'center' }}>
      <IASingleImageUpload state={{ data: LEFT }} actions={actions} />
      <IASingleImageUpload state={{ data: RIGHT }} actions={actions} />
    </View>
  );
}
