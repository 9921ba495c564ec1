import { View } from 'react-native';

import type { Shaped } from '@/core/shape';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import ImageContainerV2 from '@/lumo/src/components/common/ImageContainerV2';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';

import type { lockerRow } from './shapes';
import { generateStyles } from './styles';

interface IListItemProps extends Shaped<typeof lockerRow> {
  /** These two are what a group gives its header. */
  isDisplayContent?: boolean;
  actions?: { setIsDisplayContent: () => void };
}

const ARROW = { marginStart: 2, width: 3, height: 2 };

/** A label with its amount. */
export function ListItem({ title, amount, images, isHeader, isDisplayContent = false, actions }: IListItemProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { SUCCESS } = useTheme().DLS.COLOR;
  const content = (
    <>
      <Typography variant={title?.variant ?? 'body-base-regular'} color={title?.color} style={styles.rowTitle}>
        <RenderHtml>{title?.text}</RenderHtml>
      </Typography>
      <Typography variant={amount?.variant ?? 'body-base-bold'} color={amount?.color ?? SUCCESS[500]}>
        <RenderHtml>{amount?.text}</RenderHtml>
      </Typography>
      {isHeader ? (
        <ImageContainerV2 image={isDisplayContent ? images?.arrowUp : images?.arrowDown} stylesConfig={ARROW} />
      ) : (
        <View style={styles.noArrow} />
      )}
    </>
  );
  if (!actions) return <View style={styles.row}>{content}</View>;
  return (
    <CustomPressable
      aria-expanded={isDisplayContent}
      hitSlop={12}
      style={styles.row}
      onPress={() => actions.setIsDisplayContent()}
    >
      {content}
    </CustomPressable>
  );
}
