import { View } from 'react-native';

import ProgressAnimation from '@/lumo/src/components/common/ProgressAnimation';
import { ShowMore } from '@/lumo/src/components/common/ShowMore';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { BOOST_ACTIONS, CTAAction, type IBoostActions, STBAction } from '@/shared/habits/BoostControls';
import { TimeLeft } from '@/shared/habits/BoostCountDown';
import { HabitAccordionTasksProgress } from '@/shared/habits/HabitAccordionTasks';
import { type IPageProgress, PAGE_PROGRESS } from '@/widgets/actions';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { type ISwipeToBoostProps, swipeToBoostCard } from './shape';
import { STBContainer } from './STBContainer';
import { generateStyles } from './styles';

/** A boost with the progress that has led to it, claimed by a swipe or a button. */
export const SwipeToBoost = behindShape(swipeToBoostCard, SwipeToBoostView);

type Props = WidgetProps<typeof swipeToBoostCard, IBoostActions, IPageProgress>;

const TaskList = ({ taskProgress }: Pick<ISwipeToBoostProps, 'taskProgress'>) => (
  <HabitAccordionTasksProgress {...taskProgress} variant="body-base-bold" />
);

function SwipeToBoostView(card: Props) {
  const { heading, background, showMore, progressAnimation, taskCta, timer, config } = card;
  const styles = useThemedStyleSheet(generateStyles, {});
  const hasMarker = !!(progressAnimation?.icon || progressAnimation?.textOnIcon);
  const divider = card.showHorizontalLine && (
    <View style={config?.lineContainer}>
      <View style={[styles.line, config?.horizontalLineStyles]} />
    </View>
  );
  return (
    <View style={[styles.card, config?.outerContainerStyle]}>
      <STBContainer heading={heading} background={background}>
        <View style={config?.containerStyle}>
          {card.isCompleted ? (
            <View style={[styles.body, config?.innerContainerStyle]}>
              <Typography variant="body-base-bold" style={config?.completeTextStyles}>
                {card.completeText}
              </Typography>
              {divider}
              <TimeLeft timer={timer?.timer} icon={timer?.icon} style={styles.nextIn}>
                <Typography variant="body-base-regular" style={config?.timmerTextStyles}>
                  {timer?.text}
                </Typography>
              </TimeLeft>
            </View>
          ) : (
            <View style={[styles.body, config?.innerContainerStyle]}>
              <TaskList taskProgress={card.taskProgress} />
              {divider}
              {showMore && <ShowMore {...showMore} />}
              {progressAnimation && (
                <ProgressAnimation {...progressAnimation} config={{ progressBarContainer: hasMarker && styles.bar }} />
              )}
              {taskCta ? <CTAAction {...card} taskCta={taskCta} /> : <STBAction {...card} />}
            </View>
          )}
        </View>
      </STBContainer>
    </View>
  );
}

SwipeToBoostView.actions = BOOST_ACTIONS;
SwipeToBoostView.context = PAGE_PROGRESS;
