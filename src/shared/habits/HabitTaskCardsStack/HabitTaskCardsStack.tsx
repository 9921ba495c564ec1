/*
 * Draws the day's tasks as a stack of cards and the tracker sheet that they open.
 * `useHabitTaskCard` supplies the tasks and the sheet's state, and its actions are laid over the
 * page's before they go to the cards. Each card in the stack also gets `snapToNext`, which reaches
 * the carousel through a ref, so a card can move the stack on by itself. A lone task is drawn
 * without a carousel.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import StackCarousel, { type IStackCarouselHandle } from '@/lumo/src/components/common/StackCarousel';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';
import { HabitTaskCard, type IHabitPageActions } from '@/shared/habits/HabitTaskCard';
import { TrackerModal } from '@/shared/habits/TrackerModal';
import { useHabitTaskCard } from '@/shared/habits/useHabitTaskCard';
import { type IPageProgress, PAGE_PROGRESS } from '@/widgets/actions';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { habitTaskCardsStack } from './shape';

/** The day's tasks on top of each other. A finished one makes way for the next. */
export const HabitTaskCardsStack = behindShape(habitTaskCardsStack, HabitTaskCardsStackView);

type Props = WidgetProps<typeof habitTaskCardsStack, IHabitPageActions, IPageProgress>;

function HabitTaskCardsStackView({ taskListData, carousel, maxLines, actions: page, dynamicState, ...look }: Props) {
  // The width from the data goes into the styles, so that a cell is as wide as the carousel was
  // asked to be.
  const styles = useThemedStyleSheet(generateStyles, { width: carousel?.carouselStyle?.width });
  const { state, actions: list } = useHabitTaskCard({ taskListData, reloadData: page.reloadData });
  // Null until the carousel is mounted, and also while there is a single task. `snapToNext` then
  // does nothing.
  const stack = useRef<IStackCarouselHandle>(null);
  const tasks = state.updatedTaskListData;
  // Has to come after the hooks, whose order must not change between renders.
  if (tasks.length === 0) return null;

  // What a lone card and the stacked ones have in common. The hook's actions are spread last, so
  // they replace the page's of the same name.
  const forCards = { actions: { ...page, ...list }, dynamicState, maxLines, config: { container: styles.shadow } };
  // With one task there is nothing to move on to, so its card gets neither `snapToNext` nor an
  // index. The tracker sheet gets four picked actions and not the whole set; the last falls back
  // to `onTaskCompleted` on a page without its own handler for rewards.
  return (
    <View style={styles.centre}>
      {tasks.length === 1 ? (
        <View style={styles.single}>
          <HabitTaskCard {...tasks[0]} {...forCards} />
        </View>
      ) : (
        <StackCarousel
          ref={stack}
          data={tasks}
          carousel={carousel}
          renderItem={({ item, index }) => (
            <View style={[styles.cell, look.itemStylesConfig]}>
              <HabitTaskCard
                {...item}
                {...forCards}
                index={index}
                taskListDataNativeIds={look.taskListDataNativeIds}
                snapToNext={() => stack.current?.snapToNext()}
              />
            </View>
          )}
        />
      )}
      <TrackerModal
        {...state.modalData}
        isDisplayed={state.isDisplayed}
        dynamicState={dynamicState}
        actions={{
          setIsDisplayed: list.setIsDisplayed,
          onSubmiting: list.onModalDataSelected,
          handleOnRewardEarned: page.handleOnRewardEarned,
          onRewardModalCtaClick: page.onRewardModalCtaClick ?? page.onTaskCompleted,
        }}
      />
    </View>
  );
}

HabitTaskCardsStackView.context = PAGE_PROGRESS;
HabitTaskCardsStackView.actions = [
  'onTaskCompleted',
  'reloadData',
  'setHabitTasksCount',
  'handleOnRewardEarned',
  'onRewardModalCtaClick',
];

/**
 * A `width` of 300 in the data gives cells of 300; without one a cell fills the window. The lone
 * card ignores it and is the window's width less `SIZE[4]`.
 */
const generateStyles = ({ DIMENSION, DLS: { COLOR, SIZE, STROKE } }: ITheme, { width }: { width?: number }) =>
  StyleSheet.create({
    centre: { alignItems: 'center' },
    single: { width: DIMENSION.window.width - SIZE[4] },
    // A long title makes its card taller rather than pushing the button out of it.
    cell: { width: width ?? DIMENSION.window.width, minHeight: SIZE[23], paddingHorizontal: SIZE[2] },
    shadow: { borderWidth: STROKE[0], boxShadow: `0 2px 4px ${convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0.6)}` },
  });
