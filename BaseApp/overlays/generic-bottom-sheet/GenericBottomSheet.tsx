import isEmpty from 'es-toolkit/compat/isEmpty';
import { createElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppConfig } from '@/config/appConfig';
import BaseBottomSheet from '@/lumo/src/components/common/BaseBottomSheet';
import { textOf } from '@/lumo/src/utils/serverData';
import { useGenericBottomSheetStore } from '@/stores/overlays';
import { WidgetErrorBoundary } from '@/widgets/runtime';

import { getSheetContent, hasGrabHandle, lacksAddress } from './sheetContents';
import { SuccessModal } from './SuccessModal';

/** The one sheet that features, answers of the back end and web pages open by naming its type. */
export function GenericBottomSheet() {
  const { bottomSheetData, setBottomSheetEnable } = useGenericBottomSheetStore();
  const defaultCrossIcon = useAppConfig()?.crossIcon;
  const data = bottomSheetData?.data;
  const type = textOf(data?.type);
  if (data && type === 'OPEN_DELETE_SUCCESS_MODAL') return <SuccessModal state={data} />;
  const Content = getSheetContent(type);
  if (!Content || isEmpty(data) || lacksAddress(type, data?.url)) return null;

  function closeBottomSheet() {
    // A content may ask for it as it goes, when another one has already taken its place.
    if (useGenericBottomSheetStore.getState().bottomSheetData?.data !== data) return;
    setBottomSheetEnable({ isEnable: false, data: null });
  }

  return (
    <BaseBottomSheet
      visible={bottomSheetData?.isEnable}
      crossIcon={textOf(data?.crossIcon) || textOf(defaultCrossIcon)}
      onBackdropPress={closeBottomSheet}
      onBackButtonPress={closeBottomSheet}
      showDash={hasGrabHandle(type)}
    >
      <View style={styles.content}>
        {/* Another type begins anew. */}
        <WidgetErrorBoundary key={type} widgetIdentifier={type}>
          {createElement(Content, { ...data, closeBottomSheet })}
        </WidgetErrorBoundary>
      </View>
    </BaseBottomSheet>
  );
}

const styles = StyleSheet.create({ content: { flexShrink: 1, alignItems: 'center' } });
