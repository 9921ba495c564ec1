import { Platform, ScrollView, type ScrollViewProps } from 'react-native';

import { ClearOfKeyboard } from '../ClearOfKeyboard';

/** Scrolls a page's fields clear of the keyboard, and takes presses while it is up. */
export function FormScroll({ keyboardDismissMode, ...props }: ScrollViewProps) {
  const list = (
    <ScrollView
      // Only iOS has it, and there it also shows the field.
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
      // A browser takes any scrolling for a drag, also its own to a field.
      keyboardDismissMode={Platform.OS === 'web' ? 'none' : keyboardDismissMode}
      {...props}
    />
  );
  return Platform.OS === 'ios' ? list : <ClearOfKeyboard>{list}</ClearOfKeyboard>;
}
