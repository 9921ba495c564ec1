/*
 * Draws a step's buttons from its data and hands the pressed one back whole, so that the step can
 * read its identifier or link. The disabled and busy flags apply to all the buttons together.
 */
import { ActivityIndicator, View } from 'react-native';

import Button from '@/lumo/src/components/common/Button';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import { CtaVariants } from '@/stores/overlays';

import { generateStyles } from './deletion.styles';
import type { IStepButton } from './deletionFlow';

interface IStepButtonsProps {
  cta: readonly IStepButton[];
  disabled?: boolean;
  /** Spinners take the labels' places. */
  isBusy?: boolean;
  onPress: (button: IStepButton) => void;
}

export function StepButtons({ cta, disabled = false, isBusy = false, onPress }: IStepButtonsProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { NEUTRALS, PRIMARY } = useTheme().DLS.COLOR;
  return (
    <View style={styles.buttons}>
      {cta.map((button) => {
        // A variant other than PRIMARY is drawn as tertiary. While busy the visible text is empty,
        // so accessibilityLabel keeps the name for screen readers, and the button is disabled
        // against a second press. The key falls back to the text, so buttons without an identifier
        // need different texts.
        const isPrimary = button.variant === CtaVariants.PRIMARY;
        return (
          <Button
            key={button.identifier ?? button.text}
            variant={isPrimary ? 'primary' : 'tertiary'}
            textVariant="cta-label-lg"
            fullWidth
            style={styles.button}
            disabled={disabled || isBusy}
            accessibilityLabel={button.text}
            aria-busy={isBusy}
            icon={isBusy && <ActivityIndicator color={isPrimary ? NEUTRALS.WHITE : PRIMARY[500]} />}
            onPress={() => onPress(button)}
          >
            {isBusy ? '' : button.text}
          </Button>
        );
      })}
    </View>
  );
}
