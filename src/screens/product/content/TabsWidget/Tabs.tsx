/*
 * Shows a scrolling row of tab headers and the content of the selected tab. The state holds the
 * pressed tab object itself, and the selection is worked out anew on each render. Callers must
 * therefore pass the same tab objects for as long as the choice should last.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

interface ITab {
  /**
   * Should differ within a list: headers are marked as selected by comparing keys, so two equal
   * keys would both light up.
   */
  key: string;
  label?: string;
  /**
   * Called during render for the selected tab alone, so the other tabs' content is not built.
   */
  renderContent: () => ReactNode;
}

/** A row of headers, and under it what belongs to the chosen one. Another list starts at its first tab. */
export function Tabs({ tabs }: { tabs: readonly ITab[] }) {
  const styles = useThemedStyleSheet(getTabStyles);
  const { TEXT } = useTheme().DLS.COLOR;
  const [chosen, setChosen] = useState<ITab>();
  // The lookup goes by identity, not by key. After a new list arrives the old object is no longer
  // in it, and the first tab takes over without an effect to reset the state.
  const selected = chosen && tabs.includes(chosen) ? chosen : tabs[0];
  // An empty list has no first tab, so nothing is drawn. The check comes after the hooks, which
  // must run in the same order on every render.
  if (!selected) return null;
  return (
    <>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} role="tablist" style={styles.headers}>
        {tabs.map((tab, position) => {
          const isSelected = tab.key === selected.key;
          return (
            <CustomPressable
              key={position}
              accessibilityRole="tab"
              aria-selected={isSelected}
              style={[styles.header, isSelected && styles.selectedHeader]}
              onPress={() => setChosen(tab)}
            >
              <Typography
                variant={isSelected ? 'body-base-bold' : 'body-base-regular'}
                color={isSelected ? TEXT.PRIMARY_TEXT : TEXT.SECONDARY_TEXT}
              >
                {tab.label}
              </Typography>
            </CustomPressable>
          );
        })}
      </ScrollView>
      <View style={styles.content}>{selected.renderContent()}</View>
    </>
  );
}

/**
 * Without flexGrow 0 the header row would stretch, as a ScrollView grows by default.
 */
const getTabStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    headers: { flexGrow: 0, borderBottomWidth: SIZE[0.12], borderColor: COLOR.DIVIDERS.LIGHT },
    header: { padding: SIZE[1.5] },
    selectedHeader: { borderBottomWidth: SIZE[0.25], borderColor: COLOR.PRIMARY[500] },
    content: { paddingVertical: SIZE[2] },
  });
