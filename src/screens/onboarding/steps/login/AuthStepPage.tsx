/*
 * Lays out one step of the login: a scrolling area with the title, the subtitle and the step's own
 * fields, and below it a footer with the button. The title and the button's label come from the
 * current step's data, the rest from the caller. The scrolling area also brings the focused input
 * back into sight when its layout changes.
 */
import { type ReactNode, useRef } from 'react';
import { type LayoutChangeEvent, Platform, ScrollView, type ScrollViewInstance, TextInput, View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import Button, { type IButtonProps } from '@/lumo/src/components/core/Button';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import { generateAuthFlowStyles } from './AuthFlow.styles';
import { useAuthStoreCurrentStepsData } from './useAuthStore';

interface IAuthStepPageProps {
  subtitle?: string;
  /** Stands behind the subtitle. */
  subtitleButton?: ReactNode;
  /**
   * Spread last onto Button. The label is not among these props, so a caller cannot replace the
   * one from the step's data.
   */
  button: Pick<IButtonProps, 'testID' | 'disabled' | 'isLoading' | 'customStyle' | 'onPress'>;
  children: ReactNode;
}

export function AuthenticationFlowTitle({ title }: { title?: string }) {
  if (!title) return null;
  return (
    <Typography role="heading" variant="heading-sm-bold">
      {title}
    </Typography>
  );
}

export function AuthenticationFlowSubTitle({ subtitle }: { subtitle?: string }) {
  const styles = useThemedStyleSheet(generateAuthFlowStyles);
  if (!subtitle) return null;
  return (
    <Typography variant="body-base-regular" style={styles.quiet}>
      {subtitle}
    </Typography>
  );
}

/** Takes the height that banner and button leave, which is little while the keyboard is up. */
export function AuthenticationFlowGrowContainer({ children }: { children: ReactNode }) {
  const styles = useThemedStyleSheet(generateAuthFlowStyles);
  const list = useRef<ScrollViewInstance>(null);

  // Any other system keeps the field in sight by itself.
  function showField({ nativeEvent }: LayoutChangeEvent): void {
    // Only iOS gets a content view here; elsewhere the handler ends at the next line.
    const content = Platform.OS === 'ios' ? list.current?.getInnerViewRef() : undefined;
    if (!content) return;
    // Measured against the content, y does not depend on how far the list is scrolled. The target
    // puts the input's lower edge plus the padding at the list's lower edge: y 300, height 50,
    // padding 16 and a list 200 high give 166. An input that fits without scrolling gives a
    // negative number, which becomes 0.
    TextInput.State.currentlyFocusedInput()?.measureLayout(content, (_x, y, _width, height) =>
      list.current?.scrollTo({ y: Math.max(0, y + height + styles.body.padding - nativeEvent.layout.height) }),
    );
  }

  return (
    <ScrollView ref={list} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.body} onLayout={showField}>
      {children}
    </ScrollView>
  );
}

/** A step of the login: its title, its fields, and the button that sends them. */
export function AuthStepPage({ subtitle, subtitleButton, button, children }: IAuthStepPageProps) {
  const styles = useThemedStyleSheet(generateAuthFlowStyles);
  // A step without data has no title and gets the label 'Proceed'.
  const { title, proceedButtonLabel = 'Proceed' } = useAuthStoreCurrentStepsData().currentStepData ?? {};
  return (
    <>
      <AuthenticationFlowGrowContainer>
        <View style={styles.heading}>
          <AuthenticationFlowTitle title={title} />
          <View style={styles.line}>
            <AuthenticationFlowSubTitle subtitle={subtitle} />
            {subtitleButton}
          </View>
        </View>
        {children}
      </AuthenticationFlowGrowContainer>
      <View style={styles.footer}>
        <Button fullWidth label={proceedButtonLabel} textVariant="cta-label-lg" {...button} />
      </View>
    </>
  );
}
