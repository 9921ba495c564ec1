/*
 * Shows one answer of a listing pop-up as a row with picture, text and selection mark. The row
 * keeps no selection: asOption works out from the props whether it is chosen and what a press
 * does, and the colours follow from that.
 */
import { StyleSheet } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import type { ITaskPopUpOption } from '@/stores/overlays/popUpShapes';

import { optionFrame, SelectionMark } from './SelectionMark';
import { asOption, type IChoiceProps } from './useChoice';

type Props = IChoiceProps & { item: ITaskPopUpOption; index: number };

export function ListItem(props: Props) {
  const { item, multiSelect } = props;
  const option = asOption(props);
  // Read back from the accessibility props instead of worked out again, so the row can't look
  // chosen while being announced as not chosen.
  const isChosen = option['aria-checked'];
  const styles = useThemedStyleSheet(generateStyles, isChosen);
  // An item without text is announced by its place, so index 2 becomes "Option 3".
  return (
    <CustomPressable {...option} accessibilityLabel={item.text || `Option ${props.index + 1}`} style={styles.row}>
      <OptimizedImage source={{ uri: item.image }} viewWidth="SMALL" style={styles.picture} />
      <Typography variant="body-base-regular" style={styles.text}>
        {item.text}
      </Typography>
      <SelectionMark isChosen={isChosen} multiSelect={multiSelect} />
    </CustomPressable>
  );
}

/**
 * The frame is spread first and the row's layout added to it. The height is a minimum, so long
 * text makes the row grow, and flex on the text pushes the mark to the far edge.
 */
function generateStyles(theme: ITheme, isChosen: boolean) {
  const { COLOR, SIZE } = theme.DLS;
  return StyleSheet.create({
    row: {
      ...optionFrame(theme, isChosen),
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1.5],
      minHeight: SIZE[6],
      marginHorizontal: SIZE[2],
      marginBottom: SIZE[1],
      paddingHorizontal: SIZE[1.5],
      paddingVertical: SIZE[1],
    },
    picture: { width: SIZE[4], height: SIZE[4] },
    text: { flex: 1, color: isChosen ? COLOR.PRIMARY[500] : COLOR.TEXT.PRIMARY_TEXT },
  });
}
