/*
 * Describes the data that the task list and its permission sheet accept, from which the props of
 * both views are typed.
 */
import { address, filledText, flag, imageStyle, list, record, textStyle, viewStyle } from '@/core/shape';
import { habitTask } from '@/shared/habits/HabitTask';
import { widgetHeader, widgetLayout } from '@/widgets/frames/WidgetLayout';

/**
 * The style keys are read under exactly these spellings in `PermissionSheet`, so a key has to be
 * renamed in both places.
 */
export const permissionSheet = record({
  /** `icon` closes the sheet. */
  heading: record({ title: filledText, icon: address, titleIcon: address }),
  showHorizontalLine: flag,
  image: address,
  /** It may hold simple markup. */
  text: filledText,
  subText: filledText,
  buttonText: filledText,
  config: record({
    headingContainer: viewStyle,
    headingTitleStyle: textStyle,
    headingIcontyles: imageStyle,
    headingTitleIcontyles: imageStyle,
    lineContainer: viewStyle,
    horizontalLineStyles: viewStyle,
    bottomImageContainer: viewStyle,
    bottomImageStyle: imageStyle,
    bottomTextStyle: textStyle,
    bottomSubText: textStyle,
    bottonContainer: viewStyle,
    bottonTextStyle: textStyle,
  }),
});

/**
 * Without `bottomSheetTab` the list shows no sheet after a refused permission and keeps its
 * switches usable.
 */
export const habitTaskCardList = record({
  taskListData: list(habitTask),
  bottomSheetTab: permissionSheet,
  isHorizontal: flag,
  header: widgetHeader,
  layout: widgetLayout,
});
