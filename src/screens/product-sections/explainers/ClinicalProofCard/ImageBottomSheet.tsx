import BaseBottomSheet from '@/lumo/src/components/common/BaseBottomSheet';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import { useTheme } from '@/lumo/src/theme';

interface IImageBottomSheetProps {
  image?: string;
  visible?: boolean;
  onClose: () => void;
}

export function ImageBottomSheet({ image, visible = false, onClose }: IImageBottomSheetProps) {
  const { DIMENSION, DLS } = useTheme();
  return (
    <BaseBottomSheet visible={visible} onBackButtonPress={onClose} onBackdropPress={onClose}>
      <OptimizedImage
        source={{ uri: image }}
        viewWidth="FULL"
        resizeMode="contain"
        style={{ flexShrink: 1, height: DIMENSION.window.height * 0.8, margin: DLS.SIZE[2] }}
      />
    </BaseBottomSheet>
  );
}
