/*
 * Draws the frame of a dialog and the question that can go inside it. `Dialog` is a centred,
 * scrolling card around any children, and `EndQuestion` has a title, a subtitle and two buttons.
 * Visibility, progress and what a press leads to stay with the caller.
 */
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';

import AppModal from '@/lumo/src/components/common/AppModal';
import Typography from '@/lumo/src/components/common/Typography';
import Button from '@/lumo/src/components/core/Button';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';

import { generateStyles } from './ending.styles';

/**
 * The back button and a press beside the card both just call `onClose`; the dialog goes once the
 * caller changes `visible`. With "handled", a tap on a button counts while the keyboard is open,
 * where it would otherwise only close the keyboard.
 */
export function Dialog({ visible, onClose, children }: { visible: boolean; onClose: () => void; children: ReactNode }) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <AppModal visible={visible} position="center" onBackButtonPress={onClose} onBackdropPress={onClose}>
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.card} contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
    </AppModal>
  );
}

interface IEndQuestionProps {
  texts: Record<'titleText' | 'subtitleText' | 'cancelText' | 'endSessionText', string>;
  /**
   * Reaches the confirming button alone.
   */
  isEnding?: boolean;
  onCancel: () => void;
  onConfirm: () => void;
}

/** "Are you sure?", inside a `Dialog`. */
export function EndQuestion({ texts, isEnding, onCancel, onConfirm }: IEndQuestionProps) {
  // Both handlers are wrapped below, so the press event is not passed on to them.
  const styles = useThemedStyleSheet(generateStyles);
  const { TEXT } = useTheme().DLS.COLOR;
  return (
    <>
      <Typography role="heading" variant="heading-sm-bold" style={styles.title}>
        {texts.titleText}
      </Typography>
      <Typography variant="body-base-regular" style={styles.subtitle}>
        {texts.subtitleText}
      </Typography>
      <View style={styles.buttons}>
        <View style={styles.half}>
          <Button
            fullWidth
            variant="tertiary"
            label={texts.cancelText}
            disabledTextColor={TEXT.SECONDARY_TEXT}
            customStyle={styles.cancel}
            onPress={() => onCancel()}
          />
        </View>
        <View style={styles.half}>
          <Button
            fullWidth
            label={texts.endSessionText}
            isLoading={isEnding}
            customStyle={styles.confirm}
            onPress={() => onConfirm()}
          />
        </View>
      </View>
    </>
  );
}
