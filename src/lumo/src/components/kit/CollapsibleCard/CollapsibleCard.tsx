/*
 * Draws a card whose header opens and closes the body below it. The card holds the open state
 * itself, starting from `visible`, and tells its owner nothing about changes.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import CustomPressable from '../../common/CustomPressable';
import { type IconName, INK, KitText, LINE, PAPER } from '../look';

export interface ICollapsibleCardProps {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** Of the header. */
  style?: StyleProp<ViewStyle>;
  /**
   * Shown while the card is open; `iconDown` is shown while it is closed.
   */
  iconUp?: IconName;
  iconDown?: IconName;
  iconStyle?: StyleProp<TextStyle>;
  /** Whether it is open at first. */
  visible?: boolean;
  children?: ReactNode;
}

/**
 * The children are mounted only while the card is open. Closing it throws away any state they
 * hold, and opening it again makes them anew.
 */
export function CollapsibleCard({
  title,
  titleStyle,
  style,
  iconUp = 'expand-less',
  iconDown = 'expand-more',
  iconStyle,
  visible = false,
  children,
}: ICollapsibleCardProps) {
  // `visible` is read at the first render alone; a later change of it neither opens nor closes the
  // card. To start over from a new value, the owner has to mount the card again, for instance with
  // another `key`.
  const [isOpen, setIsOpen] = useState(visible);
  return (
    <View style={styles.card}>
      <CustomPressable aria-expanded={isOpen} style={[styles.header, style]} onPress={() => setIsOpen(!isOpen)}>
        <KitText numberOfLines={1} style={[styles.title, titleStyle]}>
          {title}
        </KitText>
        <MaterialIcons name={isOpen ? iconUp : iconDown} size={20} color={INK} style={iconStyle} />
      </CustomPressable>
      {isOpen && <View style={styles.body}>{children}</View>}
    </View>
  );
}

/**
 * `title` takes the free width of the header, which pushes the icon to the far edge.
 */
const styles = StyleSheet.create({
  card: { margin: 5, borderRadius: 2, backgroundColor: PAPER, boxShadow: '0 1px 4px #0003' },
  header: { flexDirection: 'row', alignItems: 'center', padding: 16 },
  title: { flex: 1 },
  body: { borderTopWidth: 1, borderTopColor: LINE },
});
