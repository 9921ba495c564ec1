import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import AppModal from '@/lumo/src/components/common/AppModal';
import { BottomSheetContent } from '@/lumo/src/components/common/BaseBottomSheet';
import CloseIcon from '@/lumo/src/components/common/CloseIcon';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

import type { IConcernSelector } from './shape';

export interface ISheetProps {
  visible?: boolean;
  bottomSheetTitle?: string;
  handleOnCloseButtonPress?: () => void;
  handleOnClearPress?: () => void;
}

interface IChoiceSheetProps extends ISheetProps {
  /** What every opening begins with. */
  selectedIds: readonly string[];
  buttons?: IConcernSelector['buttons'];
  closesOnTouchDown?: boolean;
  onApply: (ids: readonly string[]) => void;
  children: (ids: readonly string[], choose: (ids: readonly string[]) => void) => ReactNode;
}

/** A sheet whose choice counts only once it is applied. A tap beside it does nothing. */
export function ChoiceSheet({
  visible = false,
  bottomSheetTitle = '',
  buttons,
  children,
  ...sheet
}: IChoiceSheetProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { COLOR, SIZE } = useTheme().DLS;
  const [draft, setDraft] = useState<readonly string[]>();
  const ids = draft ?? sheet.selectedIds;

  function close() {
    setDraft(undefined);
    sheet.handleOnCloseButtonPress?.();
  }
  function clear() {
    setDraft([]);
    sheet.handleOnClearPress?.();
  }
  function apply() {
    setDraft(undefined);
    sheet.onApply(ids);
  }

  return (
    <AppModal visible={visible} onBackButtonPress={close}>
      <CustomPressable
        accessibilityLabel="Close"
        style={styles.close}
        onPressIn={sheet.closesOnTouchDown ? close : undefined}
        onPress={close}
      >
        <CloseIcon size={SIZE[5]} strokeColor={COLOR.PRIMARY[500]} />
      </CustomPressable>
      <BottomSheetContent showDash={false}>
        {/* It can still be touched while it fades. */}
        <View style={[styles.content, !visible && styles.leaving]}>
          <Typography variant="subheading-bold" role="heading" style={styles.title}>
            {bottomSheetTitle}
          </Typography>
          {children(ids, setDraft)}
          <View style={styles.buttons}>
            <CustomPressable style={styles.button} onPress={clear}>
              <Typography variant="cta-label-lg" color={COLOR.ERROR[ids.length > 0 ? 500 : 200]}>
                {buttons?.clearButtonLabel ?? 'Clear'}
              </Typography>
            </CustomPressable>
            <CustomPressable style={[styles.button, styles.apply]} onPress={apply}>
              <Typography variant="cta-label-lg" color={COLOR.NEUTRALS.WHITE}>
                {buttons?.applyButtonLabel ?? 'Apply'}
              </Typography>
            </CustomPressable>
          </View>
        </View>
      </BottomSheetContent>
    </AppModal>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    close: { alignSelf: 'center', padding: SIZE[1] },
    content: { flexShrink: 1 },
    leaving: { pointerEvents: 'none' },
    title: { padding: SIZE[2], borderBottomWidth: STROKE[1], borderBottomColor: COLOR.DIVIDERS.LIGHT },
    buttons: {
      flexDirection: 'row',
      gap: SIZE[2],
      padding: SIZE[2],
      borderTopWidth: STROKE[1],
      borderTopColor: COLOR.DIVIDERS.LIGHT,
    },
    button: { flex: 1, height: SIZE[6], alignItems: 'center', justifyContent: 'center' },
    apply: { borderRadius: BORDER_RADIUS[1], backgroundColor: COLOR.PRIMARY[500] },
  });
