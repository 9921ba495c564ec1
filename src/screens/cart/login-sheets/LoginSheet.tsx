import { useIsFocused } from '@react-navigation/native';
import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { ScrollView } from 'react-native';

import BaseBottomSheet from '@/lumo/src/components/common/BaseBottomSheet';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import { generateStyles } from './LoginSheet.styles';

/** What the events of both sheets name as their source. */
export const SOURCE = 'Checkout';

interface ILoginSheetProps extends PropsWithChildren {
  isVisible: boolean;
  title: string;
  onClose?: () => void;
}

/** The frame of both steps. It doesn't wait for the customer to return from another screen. */
export function LoginSheet({ isVisible, title, onClose, children }: ILoginSheetProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const isFocused = useIsFocused();
  const close = useEffectEvent(() => onClose?.());
  useEffect(() => {
    if (!isFocused) close();
  }, [isFocused]);

  return (
    <BaseBottomSheet visible={isVisible} onBackButtonPress={onClose} onBackdropPress={onClose}>
      <ScrollView keyboardShouldPersistTaps="handled" bounces={false} contentContainerStyle={styles.sheet}>
        <Typography variant="subheading-bold" accessibilityRole="header">
          {title}
        </Typography>
        {children}
      </ScrollView>
    </BaseBottomSheet>
  );
}
