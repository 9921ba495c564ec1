import { useTheme } from '../../../theme';
import SquareCheckBox, { type ICheckBoxProps as ISquareCheckBoxProps } from '../../common/CheckBox';

export type ICheckBoxProps = Pick<ISquareCheckBoxProps, 'state' | 'config' | 'image'>;

/** The look of a check box that is filled with a smaller square. The row around it takes the presses. */
export function CheckBox({ state, config, image }: ICheckBoxProps) {
  const { SIZE } = useTheme().DLS;
  const innerSquareStyle = [{ width: SIZE[1], height: SIZE[1] }, config?.innerSquareStyle];
  return <SquareCheckBox testID="checkBox" state={state} config={{ ...config, innerSquareStyle }} image={image} />;
}
