/*
 * Shows the logo as a button, either as the picture whose address is in the app logo store or as a
 * drawing made from the strokes of `wordMark`. The brand code is settled first, and both the
 * drawing and the spoken name follow from it. The name stays the brand's even while a picture is
 * shown.
 */
import { noop } from 'es-toolkit';
import type { ComponentType } from 'react';
import { G, Path, Svg } from 'react-native-svg';

import type { BrandCode } from '@/config/brand';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { getBrandTheme } from '@/lumo/src/theme';
import { useAppLogoStore } from '@/stores/app-logo';

import { generateStyles } from './Logo.styles';
import { wordMark } from './wordMark';

export interface ILogoProps {
  /** A brand code; an unknown one gets Zorvan's logo. */
  brand?: string;
  nativeId?: string;
  onLogoClick?: () => void;
  /**
   * Called after a hold of `LONG_PRESS`; a shorter hold ends as `onLogoClick`.
   */
  onLongPressLogo?: () => void;
}

/** Nobody gets there by chance: the long press switches a tool for developers. */
const LONG_PRESS = 20_000;

/** Of a picture that came without its size. */
const SIZE = 50;

/**
 * The view box scales the letters' own units to the given size and keeps their proportions.
 * Zorvan's mark measures 710 by 134 units, so in 96 by 30 the width decides: the scale is about
 * 0.135 and the drawing some 18 high, at the left edge and centred vertically.
 */
function WordMark({ brand, width, height }: { brand: BrandCode; width: number; height: number }) {
  // Each letter's `x` is greater than the one before, even after an "l" of width 0, because the
  // gap is added each time. That lets `x` serve as the key, also for the double "l" of Ravelle.
  const mark = wordMark(brand);
  return (
    <Svg width={width} height={height} viewBox={`0 0 ${mark.width} ${mark.height}`} preserveAspectRatio="xMinYMid">
      <G
        fill="none"
        stroke={getBrandTheme(brand).LIGHT_THEME.DLS.COLOR.PRIMARY[500]}
        strokeWidth={mark.stroke}
        strokeLinecap="round"
        strokeLinejoin="round"
      >
        {mark.letters.map(({ path, x, y }) => (
          <Path key={x} d={path} transform={`translate(${x} ${y})`} />
        ))}
      </G>
    </Svg>
  );
}

export const ZVLogo = () => <WordMark brand="ZV" width={96} height={30} />;
export const YLLogo = () => <WordMark brand="YL" width={60} height={30} />;
export const RVLogo = () => <WordMark brand="RV" width={96} height={30} />;

/**
 * The type demands an entry for each brand code, so a new code does not compile until it has a
 * logo here.
 */
const BUILT_IN: Readonly<Record<BrandCode, ComponentType>> = { ZV: ZVLogo, YL: YLLogo, RV: RVLogo };
/**
 * Asks for own keys: with `in`, an inherited name such as 'toString' would pass as a brand.
 */
const isBrand = (code: string): code is BrandCode => Object.hasOwn(BUILT_IN, code);

/** The picture that the back end has chosen for the day, or the brand's own logo, which needs no network. */
export function Logo({ brand = 'ZV', nativeId = '', onLogoClick = noop, onLongPressLogo = noop }: ILogoProps) {
  const styles = useThemedStyleSheet(generateStyles);
  // The two sizes fall back separately, so a picture that comes with a width alone gets a height
  // of 50.
  const { logoUrl, logoWidth = SIZE, logoHeight = SIZE } = useAppLogoStore();
  // Must come before the lookups below, as `BUILT_IN` and `wordMark` have no entry for an unknown
  // code.
  const shownBrand = isBrand(brand) ? brand : 'ZV';
  const BuiltInLogo = BUILT_IN[shownBrand];
  return (
    <CustomPressable
      nativeID={nativeId}
      accessibilityLabel={wordMark(shownBrand).name}
      style={styles.area}
      onPress={() => onLogoClick()}
      onLongPress={() => onLongPressLogo()}
      delayLongPress={LONG_PRESS}
    >
      {logoUrl ? (
        <OptimizedImage
          source={{ uri: logoUrl }}
          viewWidth="FULL"
          resizeMode="contain"
          style={{ width: logoWidth, height: logoHeight }}
        />
      ) : (
        <BuiltInLogo />
      )}
    </CustomPressable>
  );
}
