/*
 * Lays the sections of the habit home card under each other, all fed from one `data` object. The
 * page's `actions` and `dynamicState` go down to the sections that need them, and presses are
 * reported from there; the view itself calls just `onHabitHomePageLoad`, from an effect. The order
 * on screen is fixed here and does not depend on the data. If none of the sections in `SECTIONS`
 * holds anything, the whole card is left out.
 */
import isEmpty from 'es-toolkit/compat/isEmpty';
import { use, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { AskedAt } from '@/core/answers';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { CircularProgressHeader } from '@/shared/habits/CircularProgress';
import type { IHabitPageActions } from '@/shared/habits/HabitTaskCard';
import { HabitTaskCardsStack } from '@/shared/habits/HabitTaskCardsStack';
import { type ICtaPress, type IHabitTasksCount, type IPageProgress, PAGE_PROGRESS } from '@/widgets/actions';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import type { IActionCardActions } from './action-cards/habitActionClick';
import { HabitTasks } from './action-cards/HabitTasks';
import { HabitRewards } from './HabitRewards';
import { HabitTaskList } from './HabitTaskList';
import { HabitTrackerButton, type HabitTrackerClick } from './HabitTrackerButton';
import { HabitWelcomeHeader } from './HabitWelcomeHeader';
import { HorizontalProductCardsList } from './product-cards/HorizontalProductCardsList';
import type { IProductCardActions } from './product-cards/useProductCard';
import { habitHomePage, type HabitHomePageData } from './shape';

/** The customer's programme at a glance. */
export const HabitHomePage = behindShape(habitHomePage, HabitHomePageView);

interface IActions extends IHabitPageActions, IActionCardActions, IProductCardActions {
  onHabitHomePageLoad: (event: string, category: string, code: string) => void;
  onHabitHairTrackerClick: (click: HabitTrackerClick) => void;
  onProgressClick: (press: ICtaPress) => unknown;
}

interface IContext extends IPageProgress {
  tasksProgress: Partial<IHabitTasksCount>;
}

export type IHabitHomePageProps = WidgetProps<typeof habitHomePage, IActions, IContext>;

/** The button alone is no reason to show the card. */
const SECTIONS = [
  'headerData',
  'rewardsData',
  'listData',
  'cardListData',
  'circularProgressHeader',
  'taskListData',
  'productCards',
] as const satisfies readonly (keyof HabitHomePageData)[];

/**
 * With no `data` at all, the empty default keeps the reads below from failing, and the card then
 * comes out as null because no section is filled.
 */
function HabitHomePageView({ data = {}, actions, dynamicState }: IHabitHomePageProps) {
  const { analytics, category = '', code = '', nativeIds } = data;
  const styles = useThemedStyleSheet(generateStyles, { bgColor: data.bgColor });

  const viewedEvent = analytics?.CARD_VIEWED ?? '';
  // Takes the current `actions` at the time of the call, so the effect need not list them and does
  // not run again when only they change.
  const reportView = useEffectEvent((...view: [string, string, string]) => actions.onHabitHomePageLoad?.(...view));
  const askedAt = use(AskedAt);
  // Runs again when the event, category or code changes, and also when `askedAt` does, which is
  // listed for that reason alone.
  useEffect(() => {
    reportView(viewedEvent, category, code);
  }, [viewedEvent, category, code, askedAt]);

  // `isEmpty` is true for undefined, for a list without items and for a record without keys. So
  // `rewardsData: []` and `headerData: {}` both count as absent.
  const has = (section: (typeof SECTIONS)[number]) => !isEmpty(data[section]);
  // Stands below the hooks because React needs them to run in the same order on every render. Data
  // with only a `label` and a `bgColor` ends here, although the button alone could be drawn.
  if (!SECTIONS.some(has)) return null;
  // `HabitRewards`, `HabitTaskList`, `HabitTasks` and `HabitTrackerButton` need no `has` check, as
  // they return null by themselves when their list or label is missing. `habitCardConfig` comes
  // last in the style array, so its fields win over `styles.card`. The button gets `data` spread
  // first, so that nothing in it can replace `nativeId` or `actions`.
  return (
    <View nativeID={nativeIds?.habitCard?.card} testID="habitHomeCard" style={[styles.card, data.habitCardConfig]}>
      {has('headerData') && <HabitWelcomeHeader {...data.headerData} />}
      <HabitRewards rewardsData={data.rewardsData} />
      <HabitTaskList listData={data.listData} nativeIds={nativeIds?.listData} />
      <HabitTasks
        cardListData={data.cardListData}
        mainCategory={category}
        errorData={data.errorData}
        noOfColumns={data.noOfColumns}
        showInGrid={data.showInGrid}
        isVertical={data.isVertical}
        cardListDataNativeIds={nativeIds?.cardListData}
        taskListDataNativeIds={nativeIds?.taskListData}
        actions={actions}
      />
      {has('circularProgressHeader') && (
        <CircularProgressHeader
          {...data.circularProgressHeader}
          circularProgressBarNativeIds={nativeIds?.circularProgressBar}
          dynamicState={dynamicState}
          actions={actions}
        />
      )}
      {has('taskListData') && (
        <HabitTaskCardsStack
          taskListData={data.taskListData}
          carousel={data.carousel}
          maxLines={data.maxLines ?? 0}
          taskListDataNativeIds={nativeIds?.taskListData}
          dynamicState={dynamicState}
          actions={actions}
        />
      )}
      <HorizontalProductCardsList
        data={data.productCards}
        isHorizontal={data.isHorizontal ?? false}
        productCardNativeIds={nativeIds?.productCard}
        dynamicState={dynamicState}
        actions={actions}
      />
      <HabitTrackerButton {...data} nativeId={nativeIds?.habitCard?.cta} actions={actions} />
    </View>
  );
}

HabitHomePageView.context = ['userName', ...PAGE_PROGRESS, 'tasksProgress'];
// Names the handlers that the sections call, not just the view's own: `onHabitActionClicked` and
// `reloadData` serve the action cards, `onHabitHairTrackerClick` the button at the bottom.
HabitHomePageView.actions = [
  'onHabitActionClicked',
  'onHabitHairTrackerClick',
  'onHabitHomePageLoad',
  'onCtaClick',
  'onCardClick',
  'onProgressClick',
  'onTaskCompleted',
  'setHabitTasksCount',
  'reloadData',
  'handleOnRewardEarned',
];

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme, { bgColor }: { bgColor?: string }) =>
  StyleSheet.create({
    card: { gap: SIZE[2], paddingVertical: SIZE[2], backgroundColor: bgColor ?? COLOR.PRIMARY[500] },
  });
