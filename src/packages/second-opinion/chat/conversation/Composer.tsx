import { useRef, useState } from 'react';
import { View } from 'react-native';

import ThemedTextInput from '@/lumo/src/components/common/ThemedTextInput';
import IconButton from '@/lumo/src/components/core/IconButton';
import { SendIcon } from '@/lumo/src/components/core/icons';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';

import { keepDraft, unsentOf } from '../../session/unsentMessages';
import { generateStyles } from './conversation.styles';

const PROMPT = 'Type a message';

/** It keeps the text to itself, so that typing draws nothing else. */
export function Composer({ guid, onSend }: { guid: string; onSend: (text: string) => void }) {
  const styles = useThemedStyleSheet(generateStyles);
  const { NEUTRALS } = useTheme().DLS.COLOR;
  const [text, setText] = useState(() => unsentOf(guid).draft);
  // A second press may come before the field is drawn empty.
  const unsent = useRef(text.trim());
  const isBlank = text.trim() === '';

  function change(typed: string): void {
    unsent.current = typed.trim();
    setText(typed);
    keepDraft(guid, typed);
  }

  function send(): void {
    if (unsent.current) onSend(unsent.current);
    change('');
  }

  return (
    <View style={styles.composer}>
      <View style={styles.field}>
        <ThemedTextInput
          multiline
          numberOfLines={2}
          variant="body-base-regular"
          placeholder={PROMPT}
          accessibilityLabel={PROMPT}
          value={text}
          onChangeText={change}
        />
      </View>
      <IconButton
        accessibilityLabel="Send"
        disabled={isBlank}
        style={[styles.send, isBlank && styles.off]}
        onPress={send}
      >
        <SendIcon size={22} color={NEUTRALS.WHITE} />
      </IconButton>
    </View>
  );
}
