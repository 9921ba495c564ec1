import { View } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import { useTheme } from '@/lumo/src/theme';

const TURNS = { left: '0deg', up: '90deg', right: '180deg', down: '-90deg' };

interface IChevronV2Props {
  points?: keyof typeof TURNS;
  width?: number;
  height?: number;
  stokeWidth?: number;
  color?: string;
}

export function ChevronV2({ points = 'left', width, height, stokeWidth, color }: IChevronV2Props) {
  const { COLOR, SIZE, STROKE } = useTheme().DLS;
  return (
    <View style={{ transform: [{ rotate: TURNS[points] }] }}>
      <Svg width={width ?? SIZE[3]} height={height ?? SIZE[3]} viewBox="0 0 24 24" fill="none">
        <Path
          d="M15 18L9 12L15 6"
          stroke={color ?? COLOR.NEUTRALS.BLACK}
          strokeWidth={stokeWidth ?? STROKE[3]}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    </View>
  );
}

interface IFoldButtonProps extends Pick<IChevronV2Props, 'stokeWidth' | 'color'> {
  /** What it folds out, for screen readers. */
  label: string;
  isOpen: boolean;
  onChange: (isOpen: boolean) => void;
}

export function FoldButton({ label, isOpen, onChange, stokeWidth = 1.5, color }: IFoldButtonProps) {
  return (
    <CustomPressable accessibilityLabel={label} aria-expanded={isOpen} hitSlop={12} onPress={() => onChange(!isOpen)}>
      <ChevronV2 points={isOpen ? 'up' : 'down'} stokeWidth={stokeWidth} color={color} />
    </CustomPressable>
  );
}
