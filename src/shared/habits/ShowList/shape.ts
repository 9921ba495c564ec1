import { address, anyRecord, flag, imageStyle, record, text, textStyle, viewStyle } from '@/core/shape';
import { progressBar } from '@/shared/habits/ProgressBar';

export const checkBox = record({
  type: text,
  isChecked: flag,
  isDisable: flag,
  text,
  /** The tick of a box that the back end knows as ticked. */
  icon: address,
  /** The tick of one that only the customer has ticked. */
  checkBoxOutline: address,
  /** Stands beside the box. */
  image: address,
  action: text,
  actionData: anyRecord,
  analyticsData: anyRecord,
  config: record({
    container: viewStyle,
    checkBoxContainer: viewStyle,
    iconContainer: viewStyle,
    iconStyle: imageStyle,
    innerContainer: viewStyle,
    imageStyle,
    textStyle,
  }),
});

/** Ends in a value or in a check box. */
export const progressRow = record({ ...progressBar.fields, id: text, isCheckBox: flag, checkBox });
