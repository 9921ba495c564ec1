import { StyleSheet, View } from 'react-native';

import { useUntilNextAnswer } from '@/core/answers';
import type { Shaped } from '@/core/shape';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

import type { checkBox } from './shape';

type Sent = Shaped<typeof checkBox>;

interface ICheckBoxProps extends Sent {
  id?: string;
  nativeID?: string;
  /** For a box without a text of its own. */
  spokenLabel?: string;
  actions?: {
    /** `isChecked` tells how it was before the press. */
    onCheckedClick?: (
      press: Pick<ICheckBoxProps, 'id' | 'action' | 'actionData' | 'analyticsData' | 'isChecked'>,
    ) => void;
  };
}

const WITH_TICK = ['icon', 'iconText', 'iconTextImage'];
const WITH_PICTURE = ['iconTextImage', 'iconImage', 'defaultImage', 'defaultTextImage'];
const WITH_LABEL = ['iconText', 'iconTextImage', 'defaultText', 'defaultTextImage'];

/** The check box of a progress row, which keeps its own tick. */
export function CheckBox({ id = '', type = '', isChecked = false, config, actions, ...box }: ICheckBoxProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const [isTicked, setIsTicked] = useUntilNextAnswer(isChecked);

  function press(): void {
    const { action = '', actionData = {}, analyticsData } = box;
    setIsTicked(!isTicked);
    actions?.onCheckedClick?.({ id, action, actionData, analyticsData, isChecked: isTicked });
  }

  if (!id && !type) return null;
  const tick = isTicked && WITH_TICK.includes(type) && (isChecked ? box.icon : box.checkBoxOutline);
  return (
    <CustomPressable
      nativeID={box.nativeID}
      accessibilityRole="checkbox"
      accessibilityLabel={box.text || box.spokenLabel}
      aria-checked={isTicked}
      disabled={box.isDisable}
      hitSlop={8}
      style={[styles.row, config?.container]}
      onPress={press}
    >
      <View style={[styles.square, isTicked ? !tick && styles.filled : styles.empty, config?.checkBoxContainer]}>
        {!!tick && (
          <View style={config?.iconContainer}>
            <OptimizedImage source={{ uri: tick }} viewWidth="SMALL" style={[styles.picture, config?.iconStyle]} />
          </View>
        )}
      </View>
      {type !== 'icon' && (
        <View style={[styles.row, config?.innerContainer]}>
          {WITH_PICTURE.includes(type) && (
            <OptimizedImage
              source={{ uri: box.image }}
              viewWidth="SMALL"
              style={[styles.picture, config?.imageStyle]}
            />
          )}
          {WITH_LABEL.includes(type) && (
            <Typography variant="body-base-regular" style={config?.textStyle}>
              {box.text}
            </Typography>
          )}
        </View>
      )}
    </CustomPressable>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1] },
    square: { width: SIZE[2], height: SIZE[2], borderRadius: BORDER_RADIUS[0.5], borderColor: COLOR.DIVIDERS.LIGHT },
    empty: { borderWidth: STROKE[2], backgroundColor: COLOR.BACKGROUND[200] },
    // Without a picture of a tick, a ticked box would vanish.
    filled: { backgroundColor: COLOR.PRIMARY[500] },
    picture: { width: SIZE[2], height: SIZE[2] },
  });
