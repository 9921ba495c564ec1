import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import Button, { type IButtonProps } from '@/lumo/src/components/core/Button';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import { generateAuthFlowStyles } from './AuthFlow.styles';
import { useAuthStoreCurrentStepsData } from './useAuthStore';

interface IAuthStepPageProps {
  subtitle?: string;
  /** Stands behind the subtitle. */
  subtitleButton?: ReactNode;
  button: Pick<IButtonProps, 'testID' | 'disabled' | 'isLoading' | 'customStyle' | 'onPress'>;
  children: ReactNode;
}

/** A step of the login: its title, its fields, and the button that sends them. */
export function AuthStepPage({ subtitle, subtitleButton, button, children }: IAuthStepPageProps) {
  const styles = useThemedStyleSheet(generateAuthFlowStyles);
  const { title, proceedButtonLabel = 'Proceed' } = useAuthStoreCurrentStepsData().currentStepData ?? {};
  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.body}>
        <View style={styles.heading}>
          {!!title && (
            <Typography role="heading" variant="heading-sm-bold">
              {title}
            </Typography>
          )}
          <View style={styles.line}>
            {!!subtitle && (
              <Typography variant="body-base-regular" style={styles.quiet}>
                {subtitle}
              </Typography>
            )}
            {subtitleButton}
          </View>
        </View>
        {children}
      </ScrollView>
      <View style={styles.footer}>
        <Button fullWidth label={proceedButtonLabel} textVariant="cta-label-lg" {...button} />
      </View>
    </>
  );
}
