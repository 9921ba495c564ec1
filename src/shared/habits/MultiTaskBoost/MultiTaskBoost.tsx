/*
 * Draws one card that holds a countdown, the task to be done, the offer behind it, the controls
 * from `STBAction` and a footer. The whole props object travels down as `card`, so the task row
 * and the controls work on the same data, actions and page progress. The view keeps no state; what
 * shows depends on the props alone. Pressing the card or its offer runs the offer's action,
 * provided the data marks the card as clickable.
 */
import { StyleSheet, View } from 'react-native';

import type { IAppAction } from '@/core/actions';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { BOOST_ACTIONS, CTAAction, type IBoostActions, STBAction } from '@/shared/habits/BoostControls';
import { CountdownIndicator, ShimmerToast } from '@/shared/habits/BoostCountDown';
import { BoostStep } from '@/shared/habits/BoostStep';
import { doesObjectExist, type IPageProgress, PAGE_PROGRESS } from '@/widgets/actions';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { multiTaskBoost } from './shape';

/** An offer, the task that unlocks it and the swipe that claims it. */
export const MultiTaskBoost = behindShape(multiTaskBoost, MultiTaskBoostView);

/**
 * `handleAppAction` runs the offer's action, while the boost actions serve the controls inside the
 * card.
 */
type Actions = IBoostActions & { handleAppAction: (action: IAppAction) => unknown };
type Props = WidgetProps<typeof multiTaskBoost, Actions, IPageProgress>;

/**
 * `task` is taken out of the props and the rest is passed on to the button, which gets its own
 * `taskCta` beside it.
 */
function TaskRow({ task, ...card }: Props) {
  const { SUCCESS, TEXT } = useTheme().DLS.COLOR;
  // Leaves out the whole row, button included. It stands below `useTheme`, which has to run on
  // each render.
  if (!doesObjectExist(task)) return null;
  // The default colour applies when the data has none, and is used for a completed task alone.
  const { status, completedColor = SUCCESS[500], taskCta } = task;
  const open = { ring: TEXT.PRIMARY_TEXT, title: TEXT.PRIMARY_TEXT };
  // Completed: title and line take the completed colour, while the ring keeps the text colour.
  // Active: the line alone is greyed. With any other status the line is undefined, which leaves
  // its colour to `BoostStep`.
  const colors =
    status === 'completed'
      ? { ...open, title: completedColor, line: completedColor }
      : { ...open, line: status === 'active' ? TEXT.DISABLED_TEXT : undefined };
  return (
    <BoostStep {...task} colors={colors} loops={false}>
      {taskCta && <CTAAction {...card} taskCta={taskCta} />}
    </BoostStep>
  );
}

function MultiTaskBoostView(card: Props) {
  const { heading, boost, footer, config, actions } = card;
  // The footer's colour comes from the data and is passed in, since the style sheet is built
  // outside the component.
  const styles = useThemedStyleSheet(generateStyles, { footerColor: footer?.backgroundColor });
  // `boost` may be missing; the empty object keeps the reads below from throwing.
  const { isCardClickable, action, actionData = {}, analyticsPayload } = boost ?? {};
  // Stays undefined unless the card is clickable and has an action. The same value decides whether
  // the offer's row can take the focus, so a row that does nothing isn't offered to the keyboard.
  // On a page without `handleAppAction` a press has no effect.
  const open =
    isCardClickable && action ? () => actions.handleAppAction?.({ action, actionData, analyticsPayload }) : undefined;
  // The outer wrapper is not accessible, because otherwise a screen reader would take the card as
  // one element and hide the button and swipe within it. The toast's background falls back to
  // transparent when the heading names none.
  return (
    <CustomPressable
      accessible={false}
      focusable={false}
      activeOpacity={1}
      style={[styles.card, config?.outerContainerStyle]}
      onPress={open}
    >
      <ShimmerToast backgroundColor={heading?.endsInTimer?.background ?? 'transparent'}>
        <CountdownIndicator endsInTimer={heading?.endsInTimer} />
      </ShimmerToast>
      <View style={[styles.body, config?.containerStyle]}>
        <View style={config?.innerContainerStyle}>
          <TaskRow {...card} />
          {doesObjectExist(boost) && (
            // Screen readers press this row for the whole card, whose controls they must reach.
            <CustomPressable focusable={!!open} activeOpacity={1} style={styles.boost} onPress={open}>
              <OptimizedImage source={{ uri: boost.icon }} viewWidth="SMALL" style={styles.boostIcon} />
              <View style={styles.fill}>
                <Typography variant="subheading-bold">
                  <RenderHtml>{boost.title}</RenderHtml>
                </Typography>
                <Typography variant="tag-regular" numberOfLines={2}>
                  <RenderHtml>{boost.subtitle}</RenderHtml>
                </Typography>
              </View>
              <OptimizedImage source={{ uri: boost.rightIcon }} viewWidth="SMALL" style={styles.rightIcon} />
            </CustomPressable>
          )}
        </View>
        <STBAction {...card} />
      </View>
      <View style={styles.footer}>
        <OptimizedImage source={{ uri: footer?.footerIcon }} viewWidth="SMALL" style={styles.footerIcon} />
        <Typography variant="tag-regular" color={footer?.textColor} style={styles.fill}>
          <RenderHtml>{footer?.footerText}</RenderHtml>
        </Typography>
      </View>
    </CustomPressable>
  );
}

MultiTaskBoostView.actions = BOOST_ACTIONS;
MultiTaskBoostView.context = PAGE_PROGRESS;

/**
 * `overflow: 'hidden'` cuts the toast and the footer, which reach the card's edges, to its rounded
 * corners. `fill` lets the texts take the space left by the icons. Without a colour in the data
 * the footer takes the theme's `WARNING[200]`.
 */
const generateStyles = (
  { DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme,
  { footerColor }: { footerColor?: string },
) =>
  StyleSheet.create({
    card: {
      marginHorizontal: SIZE[2],
      borderWidth: STROKE[2],
      borderRadius: BORDER_RADIUS[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
      backgroundColor: COLOR.NEUTRALS.WHITE,
      overflow: 'hidden',
    },
    body: { gap: SIZE[2], padding: SIZE[2] },
    fill: { flex: 1 },
    boost: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1.5] },
    boostIcon: { width: SIZE[4], height: SIZE[4] },
    rightIcon: { width: SIZE[3], height: SIZE[3] },
    footer: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1],
      paddingHorizontal: SIZE[2],
      paddingVertical: SIZE[1],
      backgroundColor: footerColor ?? COLOR.WARNING[200],
    },
    footerIcon: { width: SIZE[2], height: SIZE[2] },
  });
