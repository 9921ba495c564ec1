/*
 * Draws the sheet that the store currently describes. The type within the data decides what
 * appears: the delete success modal stands alone, while other types are looked up with getSheet
 * and framed in BaseBottomSheet, inside an error boundary. The content receives the opener's
 * fields together with closeBottomSheet, which writes back to the same store.
 */
import { createElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppConfig } from '@/config/appConfig';
import BaseBottomSheet from '@/lumo/src/components/common/BaseBottomSheet';
import { textOf } from '@/lumo/src/utils/serverData';
import { useGenericBottomSheetStore } from '@/stores/overlays';
import { WidgetErrorBoundary } from '@/widgets/runtime';

import { getSheet } from './sheetContents';
import { SuccessModal } from './SuccessModal';

/** The one sheet that features, answers of the back end and web pages open by naming its type. */
export function GenericBottomSheet() {
  const { bottomSheetData, opening, setBottomSheetEnable } = useGenericBottomSheetStore();
  // Stands in when the data brings no crossIcon of its own.
  const defaultCrossIcon = useAppConfig()?.crossIcon;
  const data = bottomSheetData?.data;
  const type = textOf(data?.type);
  // The key changes with each opening, so a second success modal in a row mounts afresh and runs
  // its own delay instead of staying dismissed.
  if (data && type === 'OPEN_DELETE_SUCCESS_MODAL') return <SuccessModal key={opening} state={data} />;
  const sheet = getSheet(type, data?.url);
  if (!sheet) return null;

  // It remembers the opening it was made for, so a late call from an earlier content leaves the
  // newer sheet open.
  function closeBottomSheet() {
    // A content may ask for it as it goes, when another one has already taken its place.
    if (useGenericBottomSheetStore.getState().opening !== opening) return;
    setBottomSheetEnable({ isEnable: false, data: null });
  }

  return (
    <BaseBottomSheet
      visible={bottomSheetData?.isEnable}
      crossIcon={textOf(data?.crossIcon) || textOf(defaultCrossIcon)}
      onBackdropPress={closeBottomSheet}
      onBackButtonPress={closeBottomSheet}
      showDash={sheet.hasGrabHandle}
      heightPercentage={sheet.maxHeight}
    >
      <View style={styles.content}>
        <WidgetErrorBoundary key={opening} widgetIdentifier={type}>
          {createElement(sheet.Content, { ...data, closeBottomSheet, actions: { closeBottomSheet } })}
        </WidgetErrorBoundary>
      </View>
    </BaseBottomSheet>
  );
}

const styles = StyleSheet.create({ content: { flexShrink: 1, alignItems: 'center' } });
