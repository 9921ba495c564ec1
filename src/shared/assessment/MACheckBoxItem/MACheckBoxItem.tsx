import { StyleSheet, View } from 'react-native';

import RightChevron from '@/lumo/src/components/base/RightChevron';
import CheckBox from '@/lumo/src/components/common/CheckBox';
import type { ICheckBoxOption } from '@/lumo/src/components/common/CheckBoxList';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

export interface IMAOption extends ICheckBoxOption {
  htmlText?: string;
  subText?: string;
  htmlSubText?: string;
  image?: string;
  /** Shown in the ticked box. */
  checkboxImage?: string;
  category?: string;
  /** A chevron in place of the mark: choosing leads on. */
  autoRedirect?: boolean;
}

interface IMACheckBoxItemProps extends IMAOption {
  onPress: (pressed: IMAOption) => void;
  inputType?: string;
  isLast?: boolean;
}

/** An option of a mini assessment: the row for `CheckBoxList`. */
export function MACheckBoxItem({
  id = '',
  text = '',
  htmlText,
  subText,
  htmlSubText,
  image,
  checkboxImage,
  category = '',
  inputType,
  isSelected = false,
  isLast = false,
  autoRedirect = false,
  onPress,
}: IMACheckBoxItemProps) {
  const { COLOR } = useTheme().DLS;
  const styles = useThemedStyleSheet(getStyles);
  const isRadio = inputType === 'radio';
  const markRole = isRadio ? 'radio' : 'checkbox';

  return (
    <CustomPressable
      testID="option"
      accessibilityRole={autoRedirect ? 'button' : markRole}
      aria-checked={autoRedirect ? undefined : isSelected}
      style={[styles.row, isSelected && styles.selected, !isLast && styles.gapBelow, !image && styles.indented]}
      onPress={() => onPress({ id, text, category })}
    >
      {!!image && (
        <View style={[styles.imageArea, { backgroundColor: COLOR.CATEGORY(category)[100] }]}>
          <OptimizedImage source={{ uri: image }} viewWidth="SMALL" resizeMode="contain" style={styles.image} />
        </View>
      )}
      <View style={styles.texts}>
        <Typography testID="text" variant="subheading-regular">
          {htmlText ? <RenderHtml>{htmlText}</RenderHtml> : text}
        </Typography>
        {!!subText && (
          <Typography testID="subText" variant="body-base-regular" color={COLOR.TEXT.SECONDARY_TEXT}>
            {htmlSubText ? <RenderHtml>{htmlSubText}</RenderHtml> : subText}
          </Typography>
        )}
      </View>
      {autoRedirect ? (
        <RightChevron />
      ) : (
        <CheckBox
          state={{ isChecked: isSelected }}
          image={isRadio ? undefined : checkboxImage}
          config={{
            outerSquareCheckedColor: COLOR.PRIMARY[500],
            outerSquareUncheckedColor: COLOR.TEXT.SECONDARY_TEXT,
            innerSquareCheckedColor: COLOR.PRIMARY[500],
            outerSquareStyle: isRadio ? styles.circle : styles.square,
            innerSquareStyle: isRadio ? styles.dot : styles.fill,
          }}
        />
      )}
    </CustomPressable>
  );
}

const getStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[2],
      width: '90%',
      minHeight: SIZE[10],
      paddingRight: SIZE[2],
      overflow: 'hidden',
      borderWidth: STROKE[2],
      borderRadius: BORDER_RADIUS[2],
      borderColor: COLOR.PILLS.BACKGROUND_UNSELECTED,
      backgroundColor: COLOR.NEUTRALS.WHITE,
    },
    selected: { borderColor: COLOR.PRIMARY[500] },
    gapBelow: { marginBottom: SIZE[2] },
    indented: { paddingLeft: SIZE[2] },
    imageArea: { alignSelf: 'stretch', justifyContent: 'center', padding: SIZE[1] },
    image: { width: SIZE[8], height: SIZE[8] },
    texts: { flex: 1, paddingVertical: SIZE[1] },
    circle: { borderRadius: BORDER_RADIUS[2] },
    dot: { width: SIZE[1], height: SIZE[1], borderRadius: BORDER_RADIUS[2] },
    square: { borderRadius: BORDER_RADIUS[0.5] },
    fill: { width: SIZE[2], height: SIZE[2], borderRadius: BORDER_RADIUS[0.5] },
  });
