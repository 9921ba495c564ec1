/*
 * Draws a bar of equally wide tabs, each with a title and a subtitle, and highlights the one whose
 * id equals the caller's selected id. The selection lives with the caller: a press only reports
 * the tab's index, and the highlight moves once a new selected id is passed in.
 */
import { StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

export interface IToggleTabsProps {
  state?: {
    milestoneTabs?: readonly { id?: string; title?: string; subtitle?: string }[];
    selectedTabId?: string;
  };
  /**
   * Gets the position in milestoneTabs, not the id, so a tab without an id can be reported too.
   */
  actions?: { onMilestoneTabClick?: (index: number) => void };
}

/** The sizes of a kit, side by side. */
export function ToggleTabs({ state = {}, actions }: IToggleTabsProps) {
  const { milestoneTabs = [], selectedTabId } = state;
  const styles = useThemedStyleSheet(generateStyles);
  if (milestoneTabs.length === 0) return null;
  return (
    <View role="tablist" style={styles.bar}>
      {milestoneTabs.map(({ id, title, subtitle }, index) => {
        // Without the first check, tabs that lack an id would look selected while selectedTabId is
        // undefined as well.
        const isSelected = id !== undefined && id === selectedTabId;
        // Shared by title and subtitle. The selected style comes second, so its white replaces the
        // secondary text colour.
        const text = [styles.text, isSelected && styles.selectedText];
        return (
          <CustomPressable
            key={id ?? index}
            accessibilityRole="tab"
            aria-selected={isSelected}
            style={[styles.tab, isSelected && styles.selectedTab]}
            onPress={() => actions?.onMilestoneTabClick?.(index)}
          >
            <Typography variant="body-base-bold" style={text}>
              {title}
            </Typography>
            <Typography variant="x-small" style={text}>
              {subtitle}
            </Typography>
          </CustomPressable>
        );
      })}
    </View>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      borderRadius: SIZE[2],
      backgroundColor: COLOR.NEUTRALS.WHITE,
      boxShadow: '0 1px 4px rgba(0, 0, 0, 0.2)',
    },
    tab: { flex: 1, justifyContent: 'center', padding: SIZE[1], borderRadius: SIZE[2] },
    selectedTab: { backgroundColor: COLOR.PRIMARY[500] },
    text: { textAlign: 'center', color: COLOR.TEXT.SECONDARY_TEXT },
    selectedText: { color: COLOR.NEUTRALS.WHITE },
  });
