import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { noop } from 'es-toolkit';
import { StyleSheet } from 'react-native';

import CustomPressable from '../../common/CustomPressable';
import { type IconName, KitText, PAPER } from '../look';

export interface ITagProps {
  name?: string;
  iconLeft?: IconName;
  iconRight?: IconName;
  onPress?: () => void;
  style?: { backgroundColor?: string; color?: string; borderRadius?: number; borderWidth?: number };
}

export function Tag({ name = 'Tag', iconLeft, iconRight, onPress = noop, style = {} }: ITagProps) {
  const { backgroundColor = '#000', color = PAPER, borderRadius = 4, borderWidth = 1 } = style;
  return (
    <CustomPressable
      hitSlop={10}
      style={[styles.tag, { backgroundColor, borderColor: color, borderRadius, borderWidth }]}
      onPress={() => onPress()}
    >
      {iconLeft && <MaterialIcons name={iconLeft} size={16} color={color} />}
      <KitText style={[styles.name, { color }]}>{name}</KitText>
      {iconRight && <MaterialIcons name={iconRight} size={16} color={color} />}
    </CustomPressable>
  );
}

const styles = StyleSheet.create({
  tag: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', paddingHorizontal: 8, paddingVertical: 4 },
  name: { marginHorizontal: 4, marginBottom: 2 },
});
