import { memo } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useSteadyActions, useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

export interface SliderItem {
  id: string;
  text?: string;
  /** A small line above the text. */
  heading?: string;
}

export interface ISelectAvailableSliderProps {
  data?: readonly SliderItem[];
  /** The `id` of the selected box. */
  activeKey?: string;
  onChange: (id: string) => void;
  title?: string;
  titleStyles?: StyleProp<TextStyle>;
  itemStyle?: StyleProp<ViewStyle>;
  /** Of the selected box's heading. */
  activeColor?: string;
  /** Of the texts of all other boxes. */
  inActiveColor?: string;
  flatListStyle?: StyleProp<ViewStyle>;
  gap?: number;
}

const SELECTED = 'rgb(55,159,142)';
const INSET = 15;

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    title: { marginBottom: SIZE[1.25], marginHorizontal: INSET, color: COLOR.NEUTRALS.WHITE, textAlign: 'left' },
    box: {
      alignItems: 'center',
      justifyContent: 'center',
      minHeight: SIZE[5],
      paddingVertical: SIZE[1],
      paddingHorizontal: SIZE[2],
      borderWidth: STROKE[2],
      borderColor: '#0F1E3D',
      borderRadius: BORDER_RADIUS[1],
    },
    selected: { borderColor: SELECTED, backgroundColor: SELECTED },
    text: { textAlign: 'center' },
  });

interface IBoxProps
  extends SliderItem, Pick<ISelectAvailableSliderProps, 'title' | 'itemStyle' | 'activeColor' | 'inActiveColor'> {
  position: number;
  isSelected: boolean;
  onPick: (id: string) => void;
}

/** A pick concerns two of them, and there may be a hundred. */
const Box = memo(function Box({ id, text, heading, title, position, isSelected, onPick, ...look }: IBoxProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <CustomPressable
      testID={`${title}-${position}`}
      accessibilityRole="radio"
      accessibilityLabel={title}
      // The label alone would not tell the boxes apart.
      aria-valuetext={heading ? `${heading} ${text}` : text}
      aria-checked={isSelected}
      style={[styles.box, isSelected && styles.selected, look.itemStyle]}
      onPress={() => onPick(id)}
    >
      {!!heading && (
        <Typography variant="body-base-regular" color={isSelected ? look.activeColor : look.inActiveColor}>
          {heading}
        </Typography>
      )}
      <Typography
        variant={heading === undefined ? 'body-base-regular' : 'heading-lg-regular'}
        color={isSelected ? 'white' : look.inActiveColor}
        style={styles.text}
      >
        {text}
      </Typography>
    </CustomPressable>
  );
});

/** A row of boxes of which the caller selects one. */
export function SelectAvailableSlider({
  data = [],
  activeKey,
  onChange,
  title = '',
  titleStyles,
  itemStyle,
  activeColor = '',
  inActiveColor = 'rgba(15, 30, 61, 0.4)',
  flatListStyle,
  gap = 5,
}: ISelectAvailableSliderProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { onPick } = useSteadyActions({ onPick: onChange });
  return (
    <View>
      <Typography
        testID={title}
        accessibilityLabel={title}
        variant="body-base-light"
        style={[styles.title, titleStyles]}
      >
        {title}
      </Typography>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={[flatListStyle, { gap: gap || 6, paddingLeft: INSET, paddingRight: INSET }]}
      >
        {data.map((item, position) => (
          <Box
            key={item.id}
            {...item}
            {...{ title, position, itemStyle, activeColor, inActiveColor }}
            isSelected={item.id === activeKey}
            onPick={onPick}
          />
        ))}
      </ScrollView>
    </View>
  );
}
