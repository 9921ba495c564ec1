/*
 * Draws what stays in place while the login moves between steps: a header, an optional banner, the
 * step itself as children, and the consent text. The texts come from stepsData in the auth store,
 * the title and banner from the entry for currentStep, while a back press is handed to the parent.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useIsKeyboardVisible, useThemedStyleSheet } from '@/lumo/src/hooks';
import { BackIconNew } from '@/navigation/header/icons';

import { generateAuthFlowStyles } from './AuthFlow.styles';
import { type AuthenticationStep, useAuthStore } from './useAuthStore';

interface IAuthFlowProps {
  /**
   * Selects the entry in stepsData and decides on the back button. The flow begins at 'PHONE', so
   * there is nothing to go back to there.
   */
  currentStep: AuthenticationStep;
  onBackPress: () => void;
  children: ReactNode;
}

/** What stands around each step of the login. */
export function AuthFlow({ currentStep, onBackPress, children }: IAuthFlowProps) {
  const styles = useThemedStyleSheet(generateAuthFlowStyles);
  const stepsData = useAuthStore((state) => state.stepsData);
  // Before stepsData is set, or for a step without an entry, all three are undefined and the
  // banner is left out. An image or a text alone is enough to show it.
  const { title, bannerImage, bannerText } = stepsData?.[currentStep] ?? {};
  // The consent text gives up its height to the fields while the keyboard is up.
  const { isKeyboardVisible } = useIsKeyboardVisible();
  return (
    <View style={styles.frame}>
      <View style={styles.header}>
        {currentStep !== 'PHONE' && (
          <CustomPressable accessibilityLabel="Back" hitSlop={12} onPress={onBackPress}>
            <BackIconNew />
          </CustomPressable>
        )}
        <Typography variant="subheading-bold" numberOfLines={1} style={styles.headerTitle}>
          {title}
        </Typography>
      </View>
      {Boolean(bannerImage || bannerText) && (
        <View style={styles.banner}>
          <OptimizedImage source={{ uri: bannerImage }} viewWidth="FULL" style={StyleSheet.absoluteFill} />
          {!!bannerText && (
            <Typography variant="tag-bold" style={styles.bannerLabel}>
              {bannerText}
            </Typography>
          )}
        </View>
      )}
      {children}
      {!isKeyboardVisible && !!stepsData?.termsAndPrivacyPolicyText && (
        <Typography variant="tag-regular" style={styles.consent}>
          <RenderHtml linksOpenInSheet>{stepsData.termsAndPrivacyPolicyText}</RenderHtml>
        </Typography>
      )}
    </View>
  );
}
