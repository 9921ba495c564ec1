/*
 * Draws the cart's small line icons as vectors: removing takes its colour from the theme, the two
 * steps take theirs from the caller.
 */
import { Path, Svg } from 'react-native-svg';

import { useTheme } from '@/lumo/src/theme';

/**
 * Used only when no `color` is given; `CartProductCard` gives one.
 */
const GREEN = '#2F815C';

export function RemoveIcon() {
  const { COLOR } = useTheme().DLS;
  return (
    <Svg width={14} height={14} viewBox="0 0 14 14" fill="none">
      <Path
        d="M1.8 3.5h10.4M4.8 3.5V1.6h4.4v1.9M3 3.5l.5 8.9h7l.5-8.9M5.7 6.2v3.6M8.3 6.2v3.6"
        stroke={COLOR.ERROR[500]}
        strokeWidth={1.2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}

/**
 * The bar runs from 3.5 to 12.5 of 16, so it is centred and as wide as the plus.
 */
export function DecrementIcon({ color = GREEN }: { color?: string }) {
  return (
    <Svg width={16} height={16} viewBox="0 0 16 16">
      <Path d="M3.5 7.2h9v1.6h-9z" fill={color} />
    </Svg>
  );
}

export function IncrementIcon({ color = GREEN }: { color?: string }) {
  return (
    <Svg width={16} height={16} viewBox="0 0 16 16">
      <Path d="M7.2 3.5h1.6v3.7h3.7v1.6H8.8v3.7H7.2V8.8H3.5V7.2h3.7z" fill={color} />
    </Svg>
  );
}
