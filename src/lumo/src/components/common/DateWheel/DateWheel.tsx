import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '../../../theme';
import DynamicallySelectedPicker, { type IPickerRowProps } from '../DynamicallySelectedPicker';
import Typography from '../Typography';
import { dateDials, dateOf, type IWish, timeDials, wishOf } from './dials';

export interface IDateWheelProps {
  date: Date;
  /** "date" keeps the time of day, "time" the day. */
  mode?: 'date' | 'time';
  /** The last day that can be chosen. */
  maximumDate?: Date;
  /** Without it, as the phone writes a time. */
  is24Hour?: boolean;
  textColor?: string;
  /** How many rows show above and below the chosen one. */
  rowsAround?: number;
  onDateChange?: (date: Date) => void;
}

const writes24Hours = () => new Date(2000, 0, 1, 13).toLocaleTimeString().includes('13');

const TintedRow = ({ item, height, isSelected, allItemsColor }: IPickerRowProps) => (
  <View style={[styles.row, { height }, !isSelected && styles.around]}>
    <Typography variant="heading-sm-regular" color={allItemsColor}>
      {item.label}
    </Typography>
  </View>
);

/** Day, month and year, or the time of day, on wheels side by side. */
export function DateWheel({
  date,
  mode = 'date',
  maximumDate,
  is24Hour,
  textColor,
  rowsAround = 2,
  onDateChange,
}: IDateWheelProps) {
  const { COLOR, SIZE } = useTheme().DLS;
  const shown = dateOf(wishOf(date), maximumDate);
  const [{ wish, jumps }, setTurned] = useState({ wish: wishOf(shown), jumps: 0 });
  // The owner has set another moment than the wheels gave.
  if (!Object.is(dateOf(wish, maximumDate).getTime(), shown.getTime()))
    setTurned({ wish: wishOf(shown), jumps: jumps + 1 });
  const dials =
    mode === 'time' ? timeDials(wishOf(shown), is24Hour ?? writes24Hours()) : dateDials(wishOf(shown), maximumDate);

  function turn(change: Partial<IWish>) {
    const next = { ...wish, ...change };
    setTurned({ wish: next, jumps });
    onDateChange?.(dateOf(next, maximumDate));
  }

  return (
    <View style={styles.wheels}>
      {dials.map(({ name, items, index, wishAt }) => (
        <DynamicallySelectedPicker
          // A wheel is set only at its start, so it starts anew when its entry changes without being turned.
          key={`${name}-${items.length}-${jumps}`}
          accessibilityLabel={name}
          items={items}
          initialSelectedIndex={index}
          width={SIZE[10.5]}
          height={SIZE[5.5] * (2 * rowsAround + 1)}
          transparentItemRows={rowsAround}
          renderGradientOverlay={false}
          allItemsColor={textColor}
          renderItem={textColor ? TintedRow : undefined}
          selectedItemBorderColor={COLOR.NEUTRALS.TEXT_FIELD_STROKE}
          onScroll={(position) => turn(wishAt(position.index))}
          onMomentumScrollEnd={(position) => position.index !== index && turn(wishAt(position.index))}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  wheels: { flexDirection: 'row', justifyContent: 'center' },
  row: { alignItems: 'center', justifyContent: 'center' },
  around: { opacity: 0.4 },
});
