/*
 * Shows up to two titled texts as tabs, with the chosen one's HTML below them. The caller's state
 * is turned into a list of tabs, and the title of the pressed tab, held in local state, picks the
 * text. An optional link to the full details sits at the end of the tab row and reports presses
 * through the actions.
 */
import { isEmptyObject } from 'es-toolkit';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import Chevron from '@/lumo/src/components/common/Chevron';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

interface ITab {
  title?: string;
  text?: string;
}

export interface IDescriptionProps {
  state: { details?: ITab; usage?: ITab; showAllDetails?: boolean };
  actions?: { onAllDetailsClick?: () => void };
}

/** What a product is and how it is used, in two tabs. */
export function Description({ state: { details = {}, usage = {}, showAllDetails }, actions }: IDescriptionProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { BLACK } = useTheme().DLS.COLOR.NEUTRALS;
  // The choice is kept as a title, not an index. The initial value is read on the first render
  // alone, so details that arrive later with another title don't reset it.
  const [selected, setSelected] = useState(details.title ?? '');
  const hasDetails = !isEmptyObject(details);
  // The two sides are tested differently: details count as soon as the object has a key, even
  // without a text, while usage needs a non-empty text.
  const tabs = [...(hasDetails ? [details] : []), ...(usage.text ? [usage] : [])];
  // Hooks must run on every render, so this return comes after them.
  if (tabs.length === 0) return null;
  // Without details the usage text is shown whatever is selected.
  const shown = hasDetails && selected === (details.title ?? '') ? details : usage;
  return (
    <View>
      <View style={styles.row}>
        <View role="tablist" style={styles.tabs}>
          {tabs.map(({ title = '' }, index) => (
            <CustomPressable
              key={index}
              accessibilityRole="tab"
              aria-selected={title === selected}
              style={[styles.tab, title === selected && styles.selectedTab]}
              onPress={() => setSelected(title)}
            >
              <Typography variant="subheading-bold" style={title !== selected && styles.otherTitle}>
                {title}
              </Typography>
            </CustomPressable>
          ))}
        </View>
        {showAllDetails && (
          <CustomPressable hitSlop={8} style={styles.link} onPress={() => actions?.onAllDetailsClick?.()}>
            <Typography variant="body-base-regular">All Details</Typography>
            <View style={styles.chevron}>
              <Chevron color={BLACK} />
            </View>
          </CustomPressable>
        )}
      </View>
      <Typography variant="tag-regular" color={BLACK} style={styles.text}>
        <RenderHtml>{shown.text}</RenderHtml>
      </Typography>
    </View>
  );
}

/**
 * The transparent border keeps a tab's height the same when selection colours it, and the auto
 * margin pushes the link to the far end of the row.
 */
const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center' },
    tabs: { flexShrink: 1, flexDirection: 'row' },
    tab: { marginRight: SIZE[2], paddingVertical: SIZE[1], borderBottomWidth: SIZE[0.5], borderColor: 'transparent' },
    selectedTab: { borderColor: COLOR.NEUTRALS.BLACK },
    otherTitle: { opacity: 0.5 },
    link: { flexDirection: 'row', alignItems: 'center', marginLeft: 'auto' },
    chevron: { marginLeft: SIZE[1], transform: [{ rotate: '90deg' }] },
    text: { paddingVertical: SIZE[2] },
  });
