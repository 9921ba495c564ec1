import { imageUrl } from '@/config/origins';
import BaseBottomSheet from '@/lumo/src/components/common/BaseBottomSheet';
import { useCurrentScreen } from '@/navigation/state';

import { MiniProductPageBottomSheet } from './MiniProductPageBottomSheet';
import type { IPreviewed } from './useMiniProductPageBottomSheet';

interface IPreviewProps {
  data: IPreviewed;
  onClose: () => void;
}

/** The preview of a product, for as long as the screen stays on which it opens. */
export function PreviewOnThisScreen({ data, onClose }: IPreviewProps) {
  const bottomSheetMountScreen = useCurrentScreen(({ currentScreenName }) => currentScreenName);
  return (
    <MiniProductPageBottomSheet
      key={data.urlKey}
      state={{ data, bottomSheetMountScreen }}
      actions={{ forceCloseProductPreview: onClose }}
    />
  );
}

/** The same in a sheet of its own. Drawn inside another sheet, it opens over that one. */
export const MiniProductSheet = ({ data, onClose }: IPreviewProps) => (
  <BaseBottomSheet visible crossIcon={imageUrl('close')} onBackButtonPress={onClose} onBackdropPress={onClose}>
    <PreviewOnThisScreen data={data} onClose={onClose} />
  </BaseBottomSheet>
);
