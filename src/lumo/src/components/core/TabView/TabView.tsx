import { type ComponentType, type ReactNode, useState } from 'react';
import { ScrollView, View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import { textOf } from '../../../utils/serverData';
import CustomPressable from '../../common/CustomPressable';
import Typography from '../../common/Typography';
import { generateStyles } from './TabView.styles';

export interface ITab {
  key: string;
  title: string;
  component: ComponentType<{ isActive: boolean }>;
}

export interface ITabViewProps {
  tabs: readonly ITab[];
  /** The tab to start on. */
  initialIndex?: number;
  /** The tab to show, for an owner that switches tabs too. It follows `onTabChange` then. */
  shownKey?: string;
  onTabChange?: (index: number) => void;
  /** Further properties of a tab's page, by the tab's key. */
  customProps?: Partial<Record<string, object>>;
  /** Pages change by their tabs only. */
  swipeEnabled?: false;
}

/** Pages under a row of tabs. A page is made when it is first shown, and then keeps its state. */
export function TabView({ tabs, initialIndex = 0, shownKey, onTabChange, customProps }: ITabViewProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const [chosenKey, setChosenKey] = useState<string>();
  const shown = tabs.find(({ key }) => key === (shownKey ?? chosenKey)) ?? tabs[initialIndex] ?? tabs[0];
  return (
    <View style={styles.view}>
      <ScrollView
        horizontal
        role="tablist"
        showsHorizontalScrollIndicator={false}
        style={styles.bar}
        contentContainerStyle={styles.tabs}
      >
        {tabs.map((tab, index) => (
          <CustomPressable
            key={tab.key}
            accessibilityRole="tab"
            aria-selected={tab === shown}
            style={[styles.tab, tab === shown && styles.shownTab]}
            onPress={() => {
              if (tab === shown) return;
              setChosenKey(tab.key);
              onTabChange?.(index);
            }}
          >
            <Typography variant="cta-label-sm" style={tab === shown ? styles.shownTitle : styles.title}>
              {textOf(tab.title)}
            </Typography>
          </CustomPressable>
        ))}
      </ScrollView>
      {tabs.map(({ key, component: Page }) => (
        <View key={key} style={key === shown?.key ? styles.page : styles.hidden}>
          <FromFirstShown isShown={key === shown?.key}>
            <Page {...customProps?.[key]} isActive={key === shown?.key} />
          </FromFirstShown>
        </View>
      ))}
    </View>
  );
}

function FromFirstShown({ isShown, children }: { isShown: boolean; children: ReactNode }) {
  const [wasShown, setWasShown] = useState(isShown);
  if (isShown && !wasShown) setWasShown(true);
  return wasShown && children;
}
