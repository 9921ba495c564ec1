import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import Button from '@/lumo/src/components/common/Button';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';

import type { ITrackerModalProps } from './shape';
import { generateStyles } from './TrackerModal.styles';

interface ILayerProps extends Pick<ITrackerModalProps, 'config'> {
  onDismiss: () => void;
  children: ReactNode;
}

/** Dims all that lies under it, another sheet too. */
export function Scrim({ config, onDismiss, children }: ILayerProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={[styles.scrim, config?.modalContainerStyles]}>
      <CustomPressable
        accessible={false}
        tabIndex={-1}
        testID="scrim"
        style={StyleSheet.absoluteFill}
        onPress={() => onDismiss()}
      />
      {children}
    </View>
  );
}

export function SheetFrame({ isWide, children, ...layer }: ILayerProps & { isWide?: boolean }) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <Scrim {...layer}>
      <View style={[styles.card, isWide && styles.wideCard, layer.config?.modalStyles]}>
        <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
          {children}
        </ScrollView>
      </View>
    </Scrim>
  );
}

interface IMainButtonProps extends Pick<ITrackerModalProps, 'button'> {
  disabled?: boolean;
  onPress: () => void;
}

export function MainButton({ button, disabled, onPress }: IMainButtonProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { COLOR, SIZE } = useTheme().DLS;
  if (!button?.text) return null;
  const { containerStyles, textStyles, imageStyles } = button.buttonConfig ?? {};
  const iconStyle = [styles.icon, { marginRight: SIZE[1] }, imageStyles];
  return (
    <Button
      size="lg"
      fullWidth
      textVariant="cta-label-lg"
      iconPosition="start"
      icon={button.image && <OptimizedImage source={{ uri: button.image }} viewWidth="SMALL" style={iconStyle} />}
      disabled={disabled}
      style={containerStyles}
      onPress={onPress}
    >
      {textStyles ? (
        <Typography variant="cta-label-lg" color={COLOR.NEUTRALS.WHITE} style={textStyles}>
          {button.text}
        </Typography>
      ) : (
        button.text
      )}
    </Button>
  );
}
