import { View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { BackIcon } from '@/lumo/src/components/common/VideoPlayer/icons';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import { generateHeaderItemsStypes, generateStyles } from './CartHeader.styles';

export interface ICartHeaderProps {
  activeIndex?: number;
  headerItems?: readonly { id: number | string; title: string }[];
  actions?: { onBackButton?: () => void };
}

interface IHeaderItemsProps {
  idx: number;
  title: string;
  activeIndex: number;
  headerItemsLength: number;
}

function HeaderItems({ idx, title, activeIndex, headerItemsLength }: IHeaderItemsProps) {
  const styles = useThemedStyleSheet(generateHeaderItemsStypes, { currentIndex: idx, activeIndex, headerItemsLength });
  return (
    <View style={styles.item}>
      <View style={styles.arrow}>
        {idx > 0 && <View style={styles.notch} />}
        <View style={styles.band} />
        {idx < headerItemsLength - 1 && <View style={styles.tip} />}
      </View>
      <Typography variant="tag-regular" numberOfLines={1} style={styles.title}>
        {title}
      </Typography>
    </View>
  );
}

/** A top bar with the checkout's steps as a chain of arrows. */
export function CartHeader({ activeIndex = 0, headerItems = [], actions }: ICartHeaderProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.bar}>
      <CustomPressable accessibilityLabel="Back" hitSlop={10} onPress={() => actions?.onBackButton?.()}>
        <BackIcon />
      </CustomPressable>
      <View style={styles.items}>
        {headerItems.map(({ id, title }, idx) => (
          <HeaderItems
            key={id}
            idx={idx}
            title={title}
            activeIndex={activeIndex}
            headerItemsLength={headerItems.length}
          />
        ))}
      </View>
    </View>
  );
}
