/*
 * Draws the day's tasks as a column or, with `isHorizontal`, as a carousel, together with the
 * sheets that the cards can open. `useHabitTaskCard` holds the tasks and the content of the
 * tracker sheet; this view adds the state of the permission sheet. Cards receive the page's
 * actions merged with those of the hook and the two setters, so a card can open either sheet, and
 * the view draws it from the changed state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import type { HabitTask } from '@/shared/habits/HabitTask';
import { HabitTaskCard, type IHabitPageActions } from '@/shared/habits/HabitTaskCard';
import { TrackerModal } from '@/shared/habits/TrackerModal';
import { useHabitTaskCard } from '@/shared/habits/useHabitTaskCard';
import { distinctKeys } from '@/utils/distinctKeys';
import { checkPermission, navigateToAppSetting } from '@/utils/habitNotifications';
import { type IPageProgress, PAGE_PROGRESS } from '@/widgets/actions';
import WidgetLayout from '@/widgets/frames/WidgetLayout';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { HabitTaskCardCarousel } from './HabitTaskCardCarousel';
import { PermissionSheet } from './PermissionSheet';
import { habitTaskCardList } from './shape';

/** The day's tasks, one under the other or side by side. */
export const HabitTaskCardList = behindShape(habitTaskCardList, HabitTaskCardListView);

type Props = WidgetProps<typeof habitTaskCardList, IHabitPageActions, IPageProgress>;

function HabitTaskCardListView({ taskListData, bottomSheetTab, actions: page, dynamicState, ...frame }: Props) {
  const styles = useThemedStyleSheet(generateStyles);
  const { reloadData, incrementTaskCount } = page;
  const { state, actions: list } = useHabitTaskCard({ taskListData, reloadData, incrementTaskCount });
  // Cards set this through `actions`. While it is true and there is a sheet to show, the switches
  // are disabled; without a sheet they stay usable, since nothing could be closed to free them.
  const [visible, setShowBottomSheet] = useState(false);
  // Handed to the settings call when the sheet's button is pressed.
  const [permission, setPermission] = useState(true);
  // Without notifications nothing reminds.
  const disableToggleSwitch = visible && bottomSheetTab !== undefined;

  // Hides header and layout too. It must stay below the hooks, which have to run on each render.
  if (state.dataLength === 0) return null;

  // Later spreads win. The page's `checkPermission` replaces the imported one, the hook's actions
  // replace the page's of the same name, and the view's own setters come last.
  const actions = { checkPermission, ...page, ...list, setShowBottomSheet, setPermission };
  const keys = distinctKeys(state.updatedTaskListData);
  // Shared by both layouts. In the carousel a page must be exactly as wide as the window, or
  // paging and the page number drift apart; the column sets no width. The key serves the column,
  // as the carousel makes its own.
  const card = ({ item, index }: { item: HabitTask; index: number }) => (
    <View key={keys[index]} style={frame.isHorizontal && styles.page}>
      <HabitTaskCard {...item} {...{ index, actions, dynamicState, disableToggleSwitch }} />
    </View>
  );
  // Undefined without `bottomSheetTab`, so nothing is drawn for it. Opening the settings prefers
  // the page's function to the imported one.
  const permissionSheet = bottomSheetTab && (
    <PermissionSheet
      {...bottomSheetTab}
      visible={visible}
      onOpenSettings={() => void (page.navigateToAppSetting ?? navigateToAppSetting)(permission)}
      onClose={() => setShowBottomSheet(false)}
    />
  );

  // The permission sheet has two possible places, inside the tracker sheet while that is open and
  // beside it otherwise, and `isDisplayed` picks exactly one. Buttons of a reward go to
  // `onRewardModalCtaClick`, or to `onTaskCompleted` on a page that lacks it.
  return (
    <WidgetLayout {...frame.layout}>
      <WidgetLayout.Header {...frame.header} />
      {frame.isHorizontal ? (
        <HabitTaskCardCarousel data={state.updatedTaskListData} renderItem={card} />
      ) : (
        <View testID="habitTaskCardList" accessibilityLabel="habitTaskCardList" style={styles.column}>
          {state.updatedTaskListData.map((item, index) => card({ item, index }))}
        </View>
      )}
      <TrackerModal
        {...state.modalData}
        isDisplayed={state.isDisplayed}
        dynamicState={dynamicState}
        actions={{
          ...actions,
          onSubmiting: list.onModalDataSelected,
          onRewardModalCtaClick: page.onRewardModalCtaClick ?? page.onTaskCompleted,
        }}
      >
        {/* Beside an open sheet it would wait for its turn. */}
        {state.isDisplayed && permissionSheet}
      </TrackerModal>
      {!state.isDisplayed && permissionSheet}
    </WidgetLayout>
  );
}

HabitTaskCardListView.context = [...PAGE_PROGRESS, 'reloadHomePage', 'completedCount'];
HabitTaskCardListView.actions = [
  'onTaskCompleted',
  'reloadData',
  'setHabitTasksCount',
  'incrementTaskCount',
  'handleOnRewardEarned',
  'onValueConfirm',
  'updateRemainderTime',
  'checkPermission',
  'displayNotificationPayload',
  'navigateToAppSetting',
  'setShowBottomSheet',
  'setPermission',
  'cancelTriggerNotification',
  'cancelAllTriggerNotifications',
  'onRewardModalCtaClick',
];

const generateStyles = ({ DIMENSION, DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    column: { gap: SIZE[2], paddingHorizontal: SIZE[2] },
    page: { width: DIMENSION.window.width, paddingHorizontal: SIZE[2] },
  });
