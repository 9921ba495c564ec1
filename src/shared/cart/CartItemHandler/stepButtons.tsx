import { Path, Rect, Svg } from 'react-native-svg';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import { useTheme } from '@/lumo/src/theme';

interface IStepButtonProps {
  backgroundColor?: string;
  forgroundColor?: string;
  width?: number;
  height?: number;
  isCartUpdating?: boolean;
  actions?: { cta?: { onPress?: () => void } };
}

const SIDE = 26;
/** Up to the size that a finger needs. */
const HIT_SLOP = 9;

function StepButton({
  sign,
  name,
  backgroundColor,
  forgroundColor,
  width = SIDE,
  height = SIDE,
  isCartUpdating = false,
  actions,
}: IStepButtonProps & { sign: string; name: string }) {
  const { NEUTRALS, PRIMARY } = useTheme().DLS.COLOR;
  return (
    <CustomPressable
      accessibilityLabel={name}
      testID={name}
      activeOpacity={0.8}
      hitSlop={HIT_SLOP}
      disabled={isCartUpdating}
      onPress={() => actions?.cta?.onPress?.()}
    >
      <Svg width={width} height={height} viewBox="0 0 26 26">
        <Rect width={SIDE} height={SIDE} rx={6} fill={backgroundColor || PRIMARY[500]} />
        <Path d={sign} stroke={forgroundColor || NEUTRALS.WHITE} strokeWidth={2} strokeLinecap="round" />
      </Svg>
    </CustomPressable>
  );
}

export const MinusIcon = (props: IStepButtonProps) => <StepButton {...props} sign="M8 13H18" name="decrementValue" />;

export const PlusIcon = (props: IStepButtonProps) => (
  <StepButton {...props} sign="M8 13H18M13 8V18" name="incrementValue" />
);
