import { View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { EState } from '@/shared/habits/HabitTask';

import { generateStyles } from './HabitTaskCard.styles';
import { TaskButton } from './TaskButton';
import { TaskReminder } from './TaskReminder';
import type { IHabitTaskCardProps } from './types';
import { useTaskActions } from './useTaskActions';

/** One task of the day. Its list has read it through `habitTask`, and owns the sheet that it opens. */
export function HabitTaskCard(props: IHabitTaskCardProps) {
  const { id, title, description, image, bgColor, link, button, success, maxLines, config } = props;
  const nativeIds = props.taskListDataNativeIds;
  const styles = useThemedStyleSheet(generateStyles);
  const run = useTaskActions(props);
  const status = props.actions.isFinished?.(props) ? EState.COMPLETED : props.status;
  return (
    <View
      testID={`habitTask-${id}`}
      style={[styles.card, !!bgColor && { backgroundColor: bgColor }, config?.container]}
    >
      <View style={styles.top}>
        <View style={styles.texts}>
          <Typography nativeID={nativeIds?.title} variant="subheading-bold" color={title?.color}>
            <RenderHtml>{title?.text}</RenderHtml>
          </Typography>
          <Typography
            nativeID={nativeIds?.description}
            variant="body-base-regular"
            color={description?.color}
            numberOfLines={maxLines || undefined}
          >
            <RenderHtml>{description?.text}</RenderHtml>
          </Typography>
        </View>
        <View nativeID={nativeIds?.image}>
          <OptimizedImage source={{ uri: image }} viewWidth="SMALL" style={styles.image} />
        </View>
      </View>
      <View style={styles.row}>
        <View style={styles.link}>
          {link && (
            <CustomPressable hitSlop={12} onPress={run.onLinkPress}>
              <Typography variant="body-base-bold" style={styles.linkText}>
                {link.text}
              </Typography>
            </CustomPressable>
          )}
        </View>
        <TaskButton status={status} button={button} success={success} run={run} nativeId={nativeIds?.button} />
      </View>
      {(props.reminder ?? props.toggleSwitch) && <TaskReminder {...props} />}
    </View>
  );
}
