import { appAction } from '@/core/actions';
import { anything, filledText, flag, list, needed, oneOf, orElse, record, viewStyle } from '@/core/shape';
import Button from '@/lumo/src/components/core/Button';

import { type StepProps, stepView } from '../step';
import { useStepActions } from '../useStepActions';

/** What the back end may set on a `Button`. Made to be spread. */
export const buttonSettings = record({
  label: needed(filledText),
  variant: oneOf(['primary', 'secondary', 'tertiary']),
  size: oneOf(['small', 'medium', 'large']),
  textVariant: filledText,
  fullWidth: flag,
  disabled: flag,
  isLoading: flag,
  pickTheme: oneOf(['BRAND', 'CATEGORY']),
  category: filledText,
  customStyle: viewStyle,
  accessibilityLabel: filledText,
  testID: filledText,
});

export const button = record({ ...buttonSettings.fields, dataToPass: anything, actions: orElse(list(appAction), []) });

/** On a page of the stepper its press counts as the page's input. */
export const ButtonWidget = stepView(button, ButtonWidgetView);

function ButtonWidgetView({ data, handleWidgetAction }: StepProps<typeof button>) {
  const { dataToPass, actions, ...settings } = data;
  const { runStepActions } = useStepActions();
  function press(): void {
    handleWidgetAction?.(dataToPass);
    void runStepActions(actions);
  }
  return <Button {...settings} onPress={press} />;
}
