import { StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

import type { IShopTab } from './shopPage';

interface ITabButtonsProps {
  tabs: readonly IShopTab[];
  activeId?: string;
  onSelect: (tab: IShopTab) => void;
}

export function TabButtons({ tabs, activeId, onSelect }: ITabButtonsProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { NEUTRALS, TEXT } = useTheme().DLS.COLOR;
  return (
    <View role="tablist" style={styles.row}>
      {tabs.map((tab) => {
        const isActive = tab.id === activeId;
        return (
          <CustomPressable
            key={tab.id}
            accessibilityRole="tab"
            aria-selected={isActive}
            style={[styles.tab, isActive && styles.active]}
            onPress={() => onSelect(tab)}
          >
            <Typography
              variant={isActive ? 'body-base-bold' : 'body-base-regular'}
              color={isActive ? NEUTRALS.BLACK : TEXT.SECONDARY_TEXT}
              numberOfLines={1}
            >
              {tab.title}
            </Typography>
          </CustomPressable>
        );
      })}
    </View>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    row: { flexDirection: 'row' },
    tab: {
      flex: 1,
      height: SIZE[5.5],
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: SIZE[1],
      borderBottomWidth: STROKE[3],
      borderBottomColor: COLOR.SECONDARY[400],
    },
    active: { borderBottomColor: COLOR.NEUTRALS.BLACK },
  });
