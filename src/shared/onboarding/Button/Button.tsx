/*
 * Shows the login button and, under it, the sentence of consent with links to the terms and the
 * privacy policy. The press is left to the caller, and nothing is remembered here.
 */
import { View } from 'react-native';

import { text } from '@/core/shape';
import CommonButton from '@/lumo/src/components/common/Button';
import { Link } from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useTheme } from '@/lumo/src/theme';

export interface IButtonProps {
  label: string;
  /**
   * Concerns the button alone; the links can still be opened.
   */
  disabled?: boolean;
  /** Addresses of what the customer agrees to. */
  privacyInfoUrls?: { termsOfService?: string; privacyPolicy?: string };
  onPress: () => void;
}

/** Takes the customer a step further into the login, and says what they agree to by that. */
export function Button({ label, disabled, privacyInfoUrls, onPress }: IButtonProps) {
  const { COLOR, SIZE } = useTheme().DLS;
  // JSX drops white space at line breaks, so each {' '} is needed to keep a link from running into
  // the word beside it. The sentence stays whole when an address is missing; that link then gets
  // an empty `href`.
  return (
    <View style={{ gap: SIZE[1.5] }}>
      <CommonButton fullWidth textVariant="cta-label-lg" disabled={disabled} onPress={onPress}>
        {label}
      </CommonButton>
      <Typography variant="tag-regular" style={{ textAlign: 'center', color: COLOR.TEXT.SECONDARY_TEXT }}>
        By signing in you agree to our{' '}
        <Link action="WEBVIEW" href={text(privacyInfoUrls?.termsOfService) ?? ''}>
          terms of service
        </Link>{' '}
        and{' '}
        <Link action="WEBVIEW" href={text(privacyInfoUrls?.privacyPolicy) ?? ''}>
          privacy policy
        </Link>
      </Typography>
    </View>
  );
}
