/*
 * Shows cards side by side, with a logo and a skip button above them, and bullets and a begin
 * button below. Scrolling sets activeSlide, which moves the bullets, is reported when the customer
 * skips and, on the last card, sets a store outside the component. Through that store the begin
 * button stays after swiping back and shows from the start in later walkthroughs. Without cards an
 * effect calls onFinishOnboarding, with no press needed.
 */
import { clamp } from 'es-toolkit';
import isEmpty from 'es-toolkit/compat/isEmpty';
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { create } from 'zustand';

import { useThemedStyleSheet } from '../../../hooks';
import { type ITheme, useTheme } from '../../../theme';
import CarouselBullets from '../CarouselBullets';
import CustomPressable from '../CustomPressable';
import OptimizedImage from '../OptimizedImage';
import Typography from '../Typography';
import { CarousalCard, type ICarousalCardProps } from './CarousalCard';

export interface IOnboardingScreensProps {
  carousalData?: readonly ICarousalCardProps[];
  /** Without cards it is called at once. */
  onFinishOnboarding: () => void;
  /**
   * Gets the place of the card in view, counted from 0.
   */
  onSkipButtonClick: (activeSlide: number) => void;
  buttonText?: string;
  onboardingButtonText?: string;
  /** Takes the place of `logo`. */
  onBoardingLogo?: { uri?: string; width?: number; height?: number };
  /**
   * Address of the header's picture, used when onBoardingLogo is missing or an empty object.
   */
  logo?: string;
}

/** Who has read one walkthrough to its end needn't page through another in this run. */
const useHasReachedAnEnd = create(() => false);

/** A walkthrough for a new customer. Its owner decides where beginning and skipping lead. */
export function OnboardingScreens({
  carousalData = [],
  onFinishOnboarding,
  onSkipButtonClick,
  buttonText = 'SKIP',
  onboardingButtonText = 'Begin your wellness journey',
  onBoardingLogo,
  logo,
}: IOnboardingScreensProps) {
  const styles = useThemedStyleSheet(generateStyles);
  // Width of one page. At 400 an offset of 560 gives 1.4 and so card 1, while 600 gives 1.5 and so
  // card 2. The clamp in onScroll keeps a pull beyond either end from naming a card that doesn't
  // exist.
  const { width } = useTheme().DIMENSION.window;
  const [activeSlide, setActiveSlide] = useState(0);
  const count = carousalData.length;
  // A single card can't be swiped, so its button may not wait for a scroll event.
  const canBegin = useHasReachedAnEnd() || count === 1;

  // With three cards this turns true at slide 2. A single card doesn't count as an end reached, so
  // it leaves the store as it is for later walkthroughs.
  const isAtTheEnd = count > 1 && activeSlide === count - 1;
  // Other components may listen to the store, so it is set after drawing and not during it.
  // Nothing here sets it back to false.
  useEffect(() => {
    if (isAtTheEnd) useHasReachedAnEnd.setState(true);
  }, [isAtTheEnd]);

  const hasNoCards = count === 0;
  // Calls the newest onFinishOnboarding without making it a dependency. Otherwise an owner that
  // passes a new function at each draw would be told again each time.
  const finish = useEffectEvent(() => onFinishOnboarding());
  // Runs on the first draw without cards, and again only if cards have come and gone in between.
  // Cards that arrive late don't take the call back, so an owner that loads them should wait
  // before drawing this.
  useEffect(() => {
    if (hasNoCards) finish();
  }, [hasNoCards]);

  return (
    <View style={styles.screen}>
      <View style={styles.header}>
        {isEmpty(onBoardingLogo) ? (
          <OptimizedImage source={{ uri: logo }} viewWidth="SMALL" resizeMode="contain" style={styles.logo} />
        ) : (
          <OptimizedImage source={onBoardingLogo} viewWidth="SMALL" />
        )}
        <CustomPressable
          testID="skipButton"
          accessibilityLabel="skipButton"
          accessibilityHint={buttonText}
          hitSlop={24}
          style={styles.skip}
          onPress={() => onSkipButtonClick(activeSlide)}
        >
          <Typography variant="subheading-regular" style={styles.skipLabel}>
            {buttonText}
          </Typography>
        </CustomPressable>
      </View>
      <ScrollView
        testID="onboardingCarousel"
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) =>
          setActiveSlide(clamp(Math.round(nativeEvent.contentOffset.x / width), 0, count - 1))
        }
      >
        {carousalData.map((card, place) => (
          <CarousalCard key={place} {...card} />
        ))}
      </ScrollView>
      <CarouselBullets activeSlide={activeSlide} length={count} />
      {canBegin ? (
        <CustomPressable activeOpacity={0.8} style={[styles.foot, styles.begin]} onPress={() => onFinishOnboarding()}>
          <Typography variant="cta-label-lg" style={styles.beginLabel}>
            {onboardingButtonText}
          </Typography>
        </CustomPressable>
      ) : (
        <View style={styles.foot} />
      )}
    </View>
  );
}

/**
 * The foot has the same height and margin with or without the button, so nothing above it jumps
 * when the button appears.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: COLOR.BACKGROUND[200] },
    header: { flexDirection: 'row', alignItems: 'center', padding: SIZE[3] },
    logo: { width: SIZE[8], height: SIZE[2] },
    skip: { marginStart: 'auto' },
    skipLabel: { opacity: 0.3 },
    foot: { height: SIZE[6], margin: SIZE[2] },
    begin: { justifyContent: 'center', borderRadius: BORDER_RADIUS[1], backgroundColor: COLOR.PRIMARY[500] },
    beginLabel: { textAlign: 'center', color: COLOR.NEUTRALS.WHITE },
  });
