/*
 * Offers the answers of a pop-up as picture cards, two to a row. The selection lives with the
 * caller: the choice props pass through the grid to each card, where asOption turns them into the
 * press and accessibility props. The resulting aria-checked value then drives everything that
 * looks chosen, so what is seen and what is announced agree.
 */
import { StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import type { ITaskPopUpGridItem } from '@/stores/overlays/popUpShapes';

import { optionFrame, SelectionMark } from './SelectionMark';
import { asOption, type IChoiceProps } from './useChoice';

export function GridContainer({ gridList, ...choice }: IChoiceProps & { gridList: readonly ITaskPopUpGridItem[] }) {
  // The grid style doesn't depend on the choice, so false is passed merely to satisfy the shared
  // function.
  const styles = useThemedStyleSheet(generateStyles, false);
  return (
    <View style={styles.grid}>
      {gridList.map((item, index) => (
        <GridCard key={index} item={item} index={index} {...choice} />
      ))}
    </View>
  );
}

type IGridCardProps = IChoiceProps & { item: ITaskPopUpGridItem; index: number };

function GridCard(props: IGridCardProps) {
  const { item, multiSelect } = props;
  // Takes the props whole, since the state of an option depends on its item or index together with
  // the selection.
  const option = asOption(props);
  const isChosen = option['aria-checked'];
  const styles = useThemedStyleSheet(generateStyles, isChosen);
  return (
    <CustomPressable
      {...option}
      accessibilityLabel={item.description || `Option ${props.index + 1}`}
      style={styles.card}
    >
      <View style={styles.pictureBox}>
        <OptimizedImage source={{ uri: item.image }} viewWidth="HALF" style={StyleSheet.absoluteFill} />
      </View>
      <Typography variant="tag-regular" numberOfLines={2} style={styles.description}>
        {item.description}
      </Typography>
      <View style={[styles.mark, !multiSelect && styles.roundMark]}>
        <SelectionMark isChosen={isChosen} multiSelect={multiSelect} />
      </View>
    </CustomPressable>
  );
}

/**
 * Two cards of 48% leave 4% of the row, which space-between puts in the middle; a last odd card
 * stays at the start. The picture fills a box of ratio 1.5, so 150 wide gives 100 high. The mark
 * lies over the picture and takes the frame's background to stay readable.
 */
function generateStyles(theme: ITheme, isChosen: boolean) {
  const { BORDER_RADIUS, COLOR, SIZE } = theme.DLS;
  const frame = optionFrame(theme, isChosen);
  return StyleSheet.create({
    grid: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
      rowGap: SIZE[1.5],
      paddingHorizontal: SIZE[2],
      paddingBottom: SIZE[1],
    },
    card: { ...frame, width: '48%', overflow: 'hidden' },
    pictureBox: { aspectRatio: 1.5 },
    description: {
      margin: SIZE[1],
      textAlign: 'center',
      color: isChosen ? COLOR.PRIMARY[500] : COLOR.TEXT.SECONDARY_TEXT,
    },
    mark: {
      position: 'absolute',
      top: SIZE[0.75],
      left: SIZE[0.75],
      padding: SIZE[0.5],
      borderRadius: BORDER_RADIUS[0.5],
      backgroundColor: frame.backgroundColor,
    },
    roundMark: { borderRadius: BORDER_RADIUS[3] },
  });
}
