import {
  address,
  callback,
  color,
  filledText,
  flag,
  identifier,
  imageStyle,
  list,
  oneOf,
  openRecord,
  record,
  type Shaped,
  text,
  textStyle,
  viewStyle,
} from '@/core/shape';
import { reminderRow } from '@/shared/habits/ReminderText';
import { toggleSwitch } from '@/shared/habits/ToggleSwitch';
import { ctaAction } from '@/widgets/ctaAction';

export const optionStyles = record({
  buttonContainerStyles: viewStyle,
  buttonOuterCircleStyles: viewStyle,
  buttonInnerCircleStyles: viewStyle,
  imageStyles: imageStyle,
  textStyles: textStyle,
});

export const option = openRecord({ id: identifier, label: text, image: address, config: optionStyles });

export const timePicker = record({
  hidePicker: flag,
  mode: oneOf(['time', 'date']),
  /** Whether the phone's setting or its language decides between 12 and 24 hours. */
  is24hourSource: oneOf(['device', 'locale']),
  config: record({ container: viewStyle, pickerStyles: record({ textColor: color }) }),
  nativeId: filledText,
});

export const rewardButton = record({
  /** It may hold simple markup. */
  label: text,
  icon: address,
  actionData: ctaAction,
  background: color,
  color,
  borderColor: color,
});

/** The content of a task's sheet. Its fields say which of the four it is. */
export const trackerModal = record({
  options: record({ list: list(option), defaultSelected: identifier }),
  button: record({
    text,
    image: address,
    buttonConfig: record({ containerStyles: viewStyle, textStyles: textStyle, imageStyles: imageStyle }),
  }),

  /** The task's. */
  id: identifier,
  modalHeading: record({ title: text, icon: address, showHorizontalLine: flag }),
  picker: record({ title: text, subText: text, timePicker }),
  enableSettings: list(record({ reminder: reminderRow, toggleSwitch })),
  secondAction: ctaAction,

  /** A reward needs it, also when `rewardAnimation` plays in its place. */
  image: address,
  rewardAnimation: address,
  title: text,
  htmlText: text,
  /** Closes the reward. */
  icon: address,
  skipRefresh: flag,
  cta: rewardButton,
  ctaSecondary: rewardButton,

  videoUrl: address,
  thumbnail: address,

  config: record({
    modalContainerStyles: viewStyle,
    modalStyles: viewStyle,
    videoContainerStyles: viewStyle,
    headingIcontyles: imageStyle,
    headingTitleStyle: textStyle,
    titleStyles: textStyle,
    htmlTextStyles: textStyle,
    imageStyles: imageStyle,
    iconStyles: imageStyle,
    iconContainerStyles: viewStyle,
  }),
  soundToPlay: filledText,
  /** These two are added by the card that opens the sheet. The second hears of a time that wasn't confirmed. */
  onModalDataSelected: callback<(choice: object) => void>(),
  onDismiss: callback<() => void>(),
});

export type ITrackerModalProps = Shaped<typeof trackerModal>;
