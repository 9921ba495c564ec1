import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { textStyle, viewStyle } from '@/core/shape';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import type { SOCta } from '../../shell/soCta';
import { generateStyles } from './ExpertCard.styles';

interface IActionsProps {
  footerCta?: readonly SOCta[];
  handleCtaPress: (cta: SOCta) => () => void;
}

interface ILook {
  button: StyleProp<ViewStyle>;
  label?: StyleProp<TextStyle>;
}

function lookOf(cta: SOCta, styles: ReturnType<typeof generateStyles>): ILook | undefined {
  switch (cta.variant) {
    case 'primary':
      return { button: styles.primary, label: styles.primaryLabel };
    case 'secondary':
      return { button: styles.outlined, label: styles.secondary };
    case 'disabled':
      return { button: styles.disabled };
    case 'custom':
      return {
        button: [{ flex: 1, backgroundColor: cta.color }, viewStyle(cta)],
        label: [styles.primaryLabel, textStyle(cta)],
      };
    default:
      return undefined;
  }
}

export function ExpertCardActions({ footerCta = [], handleCtaPress }: IActionsProps) {
  const styles = useThemedStyleSheet(generateStyles);
  if (footerCta.length === 0) return null;
  return (
    <View style={styles.actions}>
      {footerCta.map((cta, place) => {
        const look = lookOf(cta, styles);
        return (
          look && (
            <CustomPressable
              key={place}
              disabled={cta.variant === 'disabled'}
              style={[styles.button, look.button]}
              onPress={handleCtaPress(cta)}
            >
              <Typography variant="cta-label-sm" numberOfLines={1} style={[styles.centred, look.label]}>
                {cta.label}
              </Typography>
            </CustomPressable>
          )
        );
      })}
    </View>
  );
}
