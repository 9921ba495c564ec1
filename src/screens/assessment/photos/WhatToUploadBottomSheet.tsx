/*
 * A bottom sheet with example photos, grouped in tabs. The sheet keeps the chosen tab as a title,
 * not as an object, and looks it up in the current tabs at each render, so fresh data keeps the
 * choice. Pressing a tab button stores its title; a new `category` from the parent can replace it.
 * The chosen tab's examples stand above the row of buttons.
 */
import { Fragment, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import BaseBottomSheet from '@/lumo/src/components/common/BaseBottomSheet';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import type { IWhatToUpload, IWhatToUploadTab } from '@/shared/assessment/useUploadImages';

import { FilledButton } from './FilledButton';

interface IWhatToUploadBottomSheetProps {
  category?: string;
  whatToUploadBottomSheetData?: IWhatToUpload;
  toggleBottomSheet: boolean;
  setToggleBottomSheetVisible: () => void;
  isInChat?: boolean;
}

interface IRenderButtonsProps {
  tabs: readonly IWhatToUploadTab[];
  selectedTab?: IWhatToUploadTab;
  unselectedColor: string;
  handleSetTabData: (title?: string) => void;
}

/**
 * Ignores case, so "hair" finds a tab titled "Hair". Tabs without a title never match, nor does a
 * missing name; of two equal titles the first wins.
 */
const tabCalled = (tabs: readonly IWhatToUploadTab[], name?: string) =>
  tabs.find(({ title }) => !!title && title.toLowerCase() === name?.toLowerCase());

/**
 * Compares tabs by identity, which works because selectedTab is found in the same array. The
 * selected one gets no plainColor and so takes the main fill.
 */
function RenderButtons({ tabs, selectedTab, unselectedColor, handleSetTabData }: IRenderButtonsProps) {
  const styles = useThemedStyleSheet(generateStyles);
  if (tabs.length === 0) return null;
  return (
    <View role="tablist" style={styles.tabs}>
      {tabs.map((tab, place) => (
        <FilledButton
          key={place}
          accessibilityRole="tab"
          aria-selected={tab === selectedTab}
          label={tab.title}
          plainColor={tab === selectedTab ? undefined : unselectedColor}
          style={styles.share}
          onPress={() => handleSetTabData(tab.title)}
        />
      ))}
    </View>
  );
}

/**
 * No selected tab means no data, and the empty default then renders nothing. Dividers go before
 * each item but the first: three items get two.
 */
function RenderTabData({ tabData = [] }: { tabData: IWhatToUploadTab['data'] }) {
  const styles = useThemedStyleSheet(generateStyles);
  return tabData.map(({ title, image }, place) => (
    <Fragment key={place}>
      {place > 0 && <View style={styles.divider} />}
      <View style={styles.item}>
        <OptimizedImage source={{ uri: image }} viewWidth="HALF" style={styles.example} />
        <Typography variant="subheading-regular" style={styles.share}>
          {title}
        </Typography>
      </View>
    </Fragment>
  ));
}

/** Examples of the photos that a doctor needs, for each concern. It opens at the tab of `category`. */
export function WhatToUploadBottomSheet({
  category,
  whatToUploadBottomSheetData: { title, tabsData = [] } = {},
  toggleBottomSheet,
  setToggleBottomSheetVisible,
  isInChat = false,
}: IWhatToUploadBottomSheetProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { BACKGROUND, PILLS } = useTheme().DLS.COLOR;
  // Keeps the category that the title was chosen under, so a later change of category can be told
  // from a tab press.
  const [choice, setChoice] = useState({ category, title: category });
  // Setting state during render makes React render again at once, before the children. The stored
  // category then equals the prop, which ends the loop. Moving from "hair" to "sleep" with no such
  // tab keeps the title already chosen.
  if (choice.category !== category)
    setChoice({ category, title: tabCalled(tabsData, category)?.title ?? choice.title });
  // Undefined if nothing matches: no examples show and no button is marked, but the buttons still
  // let the user choose.
  const selectedTab = tabCalled(tabsData, choice.title);
  const close = () => setToggleBottomSheetVisible();

  return (
    <BaseBottomSheet
      visible={toggleBottomSheet}
      onBackButtonPress={close}
      onBackdropPress={close}
      containerStyle={styles.sheet}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <Typography variant="subheading-bold" role="heading" style={styles.title}>
          {title}
        </Typography>
        <RenderTabData tabData={selectedTab?.data} />
        <RenderButtons
          tabs={tabsData}
          selectedTab={selectedTab}
          unselectedColor={isInChat ? BACKGROUND[300] : PILLS.BACKGROUND_DISABLED}
          handleSetTabData={(chosen) => setChoice({ category, title: chosen })}
        />
      </ScrollView>
    </BaseBottomSheet>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    sheet: { paddingHorizontal: 0 },
    content: { padding: SIZE[2], gap: SIZE[2] },
    title: { textAlign: 'center' },
    item: { flexDirection: 'row', alignItems: 'center', gap: SIZE[2] },
    example: { width: SIZE[14], height: SIZE[14], borderRadius: BORDER_RADIUS[2] },
    divider: { height: STROKE[2], backgroundColor: COLOR.DIVIDERS.LIGHT },
    tabs: { flexDirection: 'row', gap: SIZE[1] },
    share: { flex: 1 },
  });
