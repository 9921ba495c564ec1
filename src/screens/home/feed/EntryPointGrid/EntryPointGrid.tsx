import { View } from 'react-native';

import { useIsUnderWay } from '@/actions';
import type { IAppAction } from '@/core/actions';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import ResponsiveGrid from '@/lumo/src/components/common/ResponsiveGrid';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { textOf } from '@/lumo/src/utils/serverData';
import { SvgComponent } from '@/shared/home/SvgComponent';

import { generateStyles } from './EntryPointGrid.styles';

export interface IEntryPoint extends Partial<IAppAction> {
  /** Addresses of the pictures at both ends. Without one at the end there is a chevron. */
  icon?: string;
  rightIcon?: string;
  title?: string;
  subtitle?: string;
}

const GRID = {
  column: { 320: 2, 360: 2, 492: 2, 576: 2, 768: 2, 1024: 2 },
  gap: { 320: 8, 360: 8, 492: 8, 576: 16, 768: 16, 1024: 16 },
};

interface IEntryPointGridProps {
  items: readonly IEntryPoint[];
  handleClick: (item: IEntryPoint) => void;
}

export const EntryPointGrid = ({ items, handleClick }: IEntryPointGridProps) => (
  <ResponsiveGrid.ResponsiveGridContainer>
    <ResponsiveGrid
      gridConfig={GRID}
      data={items}
      keyExtractor={(_, position) => String(position)}
      renderItem={({ item }) => <EntryPoint item={item} onPress={() => handleClick(item)} />}
    />
  </ResponsiveGrid.ResponsiveGridContainer>
);

function EntryPoint({ item, onPress }: { item: IEntryPoint; onPress: () => void }) {
  const styles = useThemedStyleSheet(generateStyles);
  const { icon, rightIcon } = item;
  const isBusy = useIsUnderWay(item);
  return (
    <CustomPressable
      testID="entryPointCta"
      accessibilityLabel="entryPointCta"
      aria-busy={isBusy}
      style={styles.row}
      onPress={onPress}
    >
      <OptimizedImage source={{ uri: icon }} viewWidth="FULL" resizeMode="contain" style={styles.icon} />
      <View style={styles.texts}>
        <Typography variant="body-base-bold">{textOf(item.title)}</Typography>
        <Typography variant="tag-regular">{textOf(item.subtitle)}</Typography>
      </View>
      {textOf(rightIcon) ? (
        <OptimizedImage source={{ uri: rightIcon }} viewWidth="FULL" resizeMode="contain" style={styles.icon} />
      ) : (
        <SvgComponent />
      )}
    </CustomPressable>
  );
}
