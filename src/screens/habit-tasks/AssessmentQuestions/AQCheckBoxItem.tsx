import { StyleSheet, View } from 'react-native';

import CheckBox from '@/lumo/src/components/common/CheckBox';
import { CheckBoxWithTick } from '@/lumo/src/components/common/CheckBoxWithTick';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

import type { Answer } from './questionRequest';

interface IAQCheckBoxItemProps extends Answer {
  isLast: boolean;
  inputType: string;
  onPress: (pressed: Answer) => void;
}

/** One answer to a question. */
export function AQCheckBoxItem({ isSelected = false, isLast, inputType, onPress, ...answer }: IAQCheckBoxItemProps) {
  const { id, option, value, text, subText, category, image } = answer;
  const styles = useThemedStyleSheet(generateStyles, { isSelected, category });
  const { PRIMARY, TEXT } = useTheme().DLS.COLOR;
  const label = answer.htmlText || text;
  const isRadio = inputType === 'radio';
  const mark = {
    outerSquareCheckedColor: PRIMARY[500],
    outerSquareUncheckedColor: TEXT.SECONDARY_TEXT,
    innerSquareCheckedColor: PRIMARY[500],
    outerSquareStyle: isRadio ? styles.round : [styles.square, isSelected && styles.filled],
    innerSquareStyle: isRadio && [styles.round, styles.dot],
  };
  return (
    <CustomPressable
      accessibilityRole={inputType === 'checkbox' ? 'checkbox' : 'radio'}
      aria-checked={isSelected}
      style={[styles.row, !isLast && styles.followed]}
      onPress={() => onPress({ id, option, value, text, category })}
    >
      {!!image && (
        <View style={styles.tint}>
          <OptimizedImage source={{ uri: image }} viewWidth="THIRD" resizeMode="contain" style={styles.picture} />
        </View>
      )}
      <View style={styles.texts}>
        <Typography variant="subheading-regular" testID={label}>
          <RenderHtml>{label}</RenderHtml>
        </Typography>
        {!!subText && (
          <Typography variant="body-base-regular" color={TEXT.SECONDARY_TEXT}>
            <RenderHtml>{answer.htmlSubText || subText}</RenderHtml>
          </Typography>
        )}
      </View>
      {isSelected && inputType === 'checkbox' ? (
        <CheckBoxWithTick isChecked />
      ) : (
        <CheckBox state={{ isChecked: isSelected }} config={mark} image={isRadio ? undefined : answer.checkboxImage} />
      )}
    </CustomPressable>
  );
}

const generateStyles = (
  { DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme,
  { isSelected, category }: Pick<Answer, 'isSelected' | 'category'>,
) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'stretch',
      minHeight: SIZE[10],
      paddingEnd: SIZE[2],
      borderWidth: STROKE[2],
      borderRadius: BORDER_RADIUS[1],
      borderColor: isSelected ? COLOR.PRIMARY[500] : COLOR.PILLS.BACKGROUND_UNSELECTED,
      backgroundColor: COLOR.NEUTRALS.WHITE,
      overflow: 'hidden',
    },
    followed: { marginBottom: SIZE[1.5] },
    tint: {
      alignSelf: 'stretch',
      justifyContent: 'center',
      padding: SIZE[1.5],
      backgroundColor: COLOR.CATEGORY(category)[100],
    },
    picture: { width: SIZE[6], height: SIZE[6] },
    texts: { flex: 1, paddingHorizontal: SIZE[2], paddingVertical: SIZE[1] },
    round: { borderRadius: SIZE[1] },
    dot: { width: SIZE[1], height: SIZE[1] },
    square: { borderRadius: BORDER_RADIUS[0.5] },
    filled: { backgroundColor: COLOR.PRIMARY[500] },
  });
