/*
 * Prepares a product's texts for Tabs: those without visible content are dropped, and the rest get
 * a key and a function that renders them as HTML. The shape at the top gives both the data's
 * checks and the type of the props. The prepared list is remembered until tabs changes, because
 * Tabs recognises its choice by object identity.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { filledText, list, orElse, record, type Shaped, text } from '@/core/shape';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { behindShape } from '@/widgets/runtime';

import { Tabs } from './Tabs';

export const tabsWidget = record({ tabs: orElse(list(record({ key: filledText, label: text, content: text })), []) });
type ITabsWidgetProps = Shaped<typeof tabsWidget>;

export const TabsWidgetContainer = behindShape(tabsWidget, TabsWidget);

/**
 * Drops a tab whose content is missing, empty or just white space.
 */
export const processTabs = ({ tabs }: ITabsWidgetProps) => tabs.filter(({ content }) => content?.trim());

function TabText({ content }: { content?: string }) {
  const { TEXT } = useTheme().DLS.COLOR;
  return (
    <Typography variant="body-base-regular" color={TEXT.SECONDARY_TEXT}>
      <RenderHtml>{content}</RenderHtml>
    </Typography>
  );
}

/** Several texts on a product, each under its tab. */
export function TabsWidget({ tabs }: ITabsWidgetProps) {
  const styles = useThemedStyleSheet(getWidgetStyles);
  // A new list would take the customer back to the first tab.
  const prepared = useMemo(
    () =>
      processTabs({ tabs }).map(({ key, label, content }, position) => ({
        key: key ?? `tab-${position}`,
        label,
        // The position in the fallback key counts after the filter: if the first of three keyless
        // tabs is blank, the second becomes tab-0.
        renderContent: () => <TabText content={content} />,
      })),
    [tabs],
  );
  // With nothing left to show, the box stays but Tabs draws nothing in it.
  return (
    <View style={styles.box}>
      <Tabs tabs={prepared} />
    </View>
  );
}

TabsWidget.nameInLog = 'TABS_WIDGET';

const getWidgetStyles = ({ DLS: { SIZE } }: ITheme) => StyleSheet.create({ box: { marginHorizontal: SIZE[2] } });
