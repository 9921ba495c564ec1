/*
 * Draws one option of a list, either as a compact row or as a card around a large picture. Both
 * looks put their content into `Frame`, which makes the whole area pressable, and use `Mark` for
 * the tick or dot. Nothing here holds state: `isSelected` comes in from the list, and a press only
 * calls `handleItemClick`.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { CheckBoxWithTick } from '@/lumo/src/components/common/CheckBoxWithTick';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import PlainRadioButton from '@/lumo/src/components/common/PlainRadioButton';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';

import { generateStyles } from './Option.styles';
import type { IOption } from './shape';

interface IOptionProps {
  item: IOption;
  isSelected: boolean;
  multiSelect: boolean;
  showSelectionBox: boolean;
  handleItemClick: () => void;
}

/**
 * Picks out the two flags on which the styles depend. `Mark` calls it again with the same option,
 * so its radio always matches the frame around it.
 */
const useStyles = ({ isSelected, multiSelect }: IOptionProps) =>
  useThemedStyleSheet(generateStyles, { isSelected, multiSelect });

/** A row: picture, texts, mark. */
export function CompactOption(option: IOptionProps) {
  // `textStyles` is applied to title and subtitle alike, after the themed styles. A colour set
  // there therefore also replaces the accent of a selected title.
  const { title, subTitle, image, textStyles, imageStyles } = option.item;
  const styles = useStyles(option);
  return (
    <Frame {...option} style={[styles.frame, styles.row]}>
      <OptimizedImage source={{ uri: image }} viewWidth="HALF" style={[styles.rowImage, imageStyles]} />
      <View style={styles.rowTexts}>
        {title && (
          <Typography variant="body-base-regular" style={[styles.rowTitle, textStyles]}>
            {title}
          </Typography>
        )}
        {subTitle && (
          <Typography variant="tag-regular" style={[styles.rowSubtitle, textStyles]}>
            {subTitle}
          </Typography>
        )}
      </View>
      {option.showSelectionBox && <Mark {...option} />}
    </Frame>
  );
}

/** A card around a large picture. */
export function ExpandedOption(option: IOptionProps) {
  const { title, subTitle, image, textStyles, imageStyles } = option.item;
  const styles = useStyles(option);
  // The mark is built once and placed in one of two spots: beside the title, or, without a title,
  // over the top left corner of the picture. In the second case it comes last in the card, so that
  // it's drawn above the picture.
  const mark = option.showSelectionBox && (
    <View style={[styles.cardMark, !title && styles.cornerMark]}>
      <Mark {...option} />
    </View>
  );
  return (
    <Frame {...option} style={[styles.frame, styles.card]}>
      {title && (
        <View style={styles.cardHead}>
          {mark}
          <Typography variant="tag-regular" numberOfLines={2} style={[styles.cardText, textStyles]}>
            {title}
          </Typography>
        </View>
      )}
      <OptimizedImage source={{ uri: image }} viewWidth="HALF" style={[styles.cardImage, imageStyles]} />
      {subTitle && (
        <Typography variant="tag-regular" numberOfLines={2} style={[styles.cardText, styles.cardSubtitle, textStyles]}>
          {subTitle}
        </Typography>
      )}
      {!title && mark}
    </Frame>
  );
}

type FrameProps = IOptionProps & { style: StyleProp<ViewStyle>; children: ReactNode };

/**
 * Tells assistive technology whether several options can be checked or just one, matching the role
 * that the list gives its group. The callers spread the whole option and then set `style`, and
 * only the props named here are used.
 */
function Frame({ isSelected, multiSelect, handleItemClick, style, children }: FrameProps) {
  return (
    <CustomPressable
      accessibilityRole={multiSelect ? 'checkbox' : 'radio'}
      aria-checked={isSelected}
      style={style}
      onPress={handleItemClick}
    >
      {children}
    </CustomPressable>
  );
}

/**
 * Shows state and is given no press handler of its own, as the press belongs to `Frame`. For a
 * single choice the ring's colour comes from `radio`, which follows the selection, while the
 * unchecked colour is transparent.
 */
function Mark(option: IOptionProps) {
  const { COLOR, SIZE } = useTheme().DLS;
  const { radio, radioDot } = useStyles(option);
  return option.multiSelect ? (
    <CheckBoxWithTick
      isChecked={option.isSelected}
      size={SIZE[2.25]}
      tickSize={SIZE[1.5]}
      uncheckedBorderColor={COLOR.TEXT.DISABLED_TEXT}
    />
  ) : (
    <PlainRadioButton
      isChecked={option.isSelected}
      unCheckedColor="transparent"
      config={{ radioButtonOuterCircle: radio, radioButtonInnerCircle: radioDot }}
    />
  );
}
