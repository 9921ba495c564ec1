import { ScrollView, StyleSheet } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

export interface IFAQTabsProps {
  tabData?: readonly { title?: string }[];
  /** The title of the chosen topic. */
  activeOption?: string;
  actions?: { setFaqTabs?: (title: string) => void };
}

export function FAQTabs({ tabData = [], activeOption = '', actions }: IFAQTabsProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { NEUTRALS, TEXT } = useTheme().DLS.COLOR;
  if (tabData.length === 0) return null;
  return (
    <ScrollView
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.chips}
    >
      {tabData.map(({ title = '' }, place) => {
        const isActive = title === activeOption;
        return (
          <CustomPressable
            key={place}
            accessibilityRole="tab"
            aria-selected={isActive}
            style={[styles.chip, isActive && styles.activeChip]}
            onPress={() => actions?.setFaqTabs?.(title)}
          >
            <Typography testID={title} variant="tag-bold" color={isActive ? NEUTRALS.WHITE : TEXT.SECONDARY_TEXT}>
              {title}
            </Typography>
          </CustomPressable>
        );
      })}
    </ScrollView>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    row: { flexGrow: 0, flexShrink: 0 },
    chips: { gap: SIZE[1], paddingHorizontal: SIZE[2], paddingVertical: SIZE[1.5] },
    chip: {
      justifyContent: 'center',
      height: SIZE[5],
      paddingHorizontal: SIZE[2],
      borderWidth: STROKE[2],
      borderRadius: BORDER_RADIUS[3],
      borderColor: COLOR.DIVIDERS.LIGHT,
    },
    activeChip: { borderColor: COLOR.PRIMARY[500], backgroundColor: COLOR.PRIMARY[500] },
  });
