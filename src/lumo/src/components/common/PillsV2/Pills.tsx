import { noop } from 'es-toolkit';
import { ScrollView, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import { useTheme } from '../../../theme';
import { recordsOf } from '../../../utils/serverData';
import CustomPressable from '../CustomPressable';
import { getStyles } from './Pills.styles';
import { type IITEM, RenderItem } from './RenderItem';

export interface IPillsProps<Item extends IITEM> {
  data?: readonly Item[];
  /** The selected pill is the one with the same `id`. */
  activeItem?: { id?: IITEM['id'] };
  actions?: { onPillClicked?: (item: Item & { isSelected: boolean }) => void };
  /** In layout units. */
  configStyles?: { marginTop?: number; marginEnd?: number };
  pillStyles?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
}

/** A row of pills, one of which the caller holds as selected. */
export function Pills<Item extends IITEM>({
  data,
  activeItem,
  actions,
  configStyles,
  pillStyles,
  textStyles,
}: IPillsProps<Item>) {
  const styles = useThemedStyleSheet(getStyles);
  const { SIZE } = useTheme().DLS;
  const items = recordsOf(data);
  if (items.length === 0) return null;

  const onPillClicked = actions?.onPillClicked ?? noop;
  const marginEnd = configStyles?.marginEnd ?? SIZE[0.75];
  return (
    <ScrollView
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={{ marginTop: configStyles?.marginTop ?? SIZE[2] }}
      contentContainerStyle={styles.container}
    >
      {items.map((given, index) => {
        const item = { ...given, isSelected: given.id === activeItem?.id };
        return (
          <CustomPressable
            key={index}
            accessibilityRole="tab"
            aria-selected={item.isSelected}
            style={{ marginEnd, marginStart: index === 0 ? marginEnd : 0 }}
            testID="pillCta"
            onPress={() => onPillClicked(item)}
          >
            <RenderItem item={item} pillStyles={pillStyles} textStyles={textStyles} />
          </CustomPressable>
        );
      })}
    </ScrollView>
  );
}

Pills.actions = ['onPillClicked'];
