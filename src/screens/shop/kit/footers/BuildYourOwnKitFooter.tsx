import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CONFETTI_ANIMATION } from '@/config/animations';
import Button from '@/lumo/src/components/common/Button';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useLocalisationContext } from '@/lumo/src/localisation';
import type { ITheme } from '@/lumo/src/theme';
import { AnimationPlayer } from '@/platform/animation';

import type { IFooterProps } from '../footerProps';
import { useBuildYourOwnKitFooter } from './useBuildYourOwnKitFooter';

interface IBuildYourOwnKitFooterProps extends Partial<IFooterProps> {
  /** Above the row. */
  children?: ReactNode;
  onGoToCartClick?: () => void;
  onMilestoneUnlocked?: () => void;
}

/** What the kit holds and costs, and its way to the cart. */
export function BuildYourOwnKitFooter({
  children,
  boxIcon,
  noOfItems = 0,
  discountedPrice = '0',
  goToCartLabel = 'Go to Cart',
  isButtonDisabled = true,
  onGoToCartClick,
  onMilestoneUnlocked,
  confettiAnimation = CONFETTI_ANIMATION,
  animationDuration = 3000,
}: IBuildYourOwnKitFooterProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { currency } = useLocalisationContext();
  const { showConfetti, handleLottieClick } = useBuildYourOwnKitFooter({
    isButtonDisabled,
    onMilestoneUnlocked,
    animationDuration,
  });
  return (
    <View>
      {showConfetti && (
        <CustomPressable accessibilityLabel="End the celebration" style={styles.confetti} onPress={handleLottieClick}>
          <View style={styles.animation}>
            <AnimationPlayer source={{ uri: confettiAnimation }} autoPlay loop style={StyleSheet.absoluteFill} />
          </View>
        </CustomPressable>
      )}
      {children}
      <View style={styles.row}>
        <OptimizedImage source={{ uri: boxIcon }} viewWidth="SMALL" resizeMode="contain" style={styles.box} />
        <Typography variant="body-base-bold" style={styles.count} accessibilityLiveRegion="polite">
          {`${noOfItems} ${noOfItems === 1 ? 'product' : 'products'}  |  ${currency}${discountedPrice}`}
        </Typography>
        <Button
          size="md"
          textVariant="body-base-bold"
          disabled={isButtonDisabled}
          style={styles.button}
          onPress={() => onGoToCartClick?.()}
        >
          {goToCartLabel}
        </Button>
      </View>
    </View>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    confetti: { ...StyleSheet.absoluteFill, zIndex: 1 },
    // Where it reaches over the products, those keep their touches.
    animation: { ...StyleSheet.absoluteFill, pointerEvents: 'none', transform: [{ scale: 1.5 }] },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1],
      padding: SIZE[1.5],
      backgroundColor: COLOR.NEUTRALS.WHITE,
    },
    box: { width: SIZE[5], height: SIZE[5] },
    count: { flexShrink: 1, maxWidth: 200, marginRight: 'auto' },
    button: { height: SIZE[5.5] },
  });
