/*
 * Draws a button that runs the actions of its record, or the page's `buttonClick` where it has
 * none. `useLogButton` connects the record and the page's callbacks to the action engine and works
 * out label, loading and disabled state, which `LogButtonView` draws. A success is remembered as
 * an answer that replaces the label and keeps the button disabled.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useUntilNextAnswer } from '@/core/answers';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import {
  doesObjectExist,
  type ICtaAnswer,
  type ICtaPress,
  type IPageProgress,
  useActionsHook,
} from '@/widgets/actions';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { logButton } from './shape';

/**
 * In milliseconds, counted from the success and not from the first frame of the animation.
 */
const CONFETTI_TIME = 3500;

interface IActions {
  /** For a button without actions of its own. */
  buttonClick: () => unknown;
  onLogButtonActionClicked: (press: ICtaPress) => unknown;
  setModalData: (data: unknown) => void;
  setIsDisplayed: (isDisplayed: boolean) => void;
  setShowConfetti: (isShown: boolean) => void;
}

export type ILogButtonProps = WidgetProps<typeof logButton, IActions, Pick<IPageProgress, 'isEndPointCalled'>>;

/** The wide button of a habit page, with which the customer logs progress or looks at it. */
export const LogButton = behindShape(logButton, LogButtonView);

/**
 * A record that doesn't mention `isEnabled` gives a working button; only an explicit false
 * switches it off.
 */
function useLogButton({ text, isEnabled = true, successText, actions, dynamicState, ...button }: ILogButtonProps) {
  const { firstAction, secondAction } = button;
  // The label sits in an object so that a success without `successText` still counts as answered:
  // `{ label: undefined }` disables the button, plain `undefined` doesn't.
  const [answered, setAnswered] = useUntilNextAnswer<{ label?: string } | undefined>(undefined);

  function handleOnSuccess({ showConfetti }: ICtaAnswer): void {
    setAnswered({ label: successText });
    // Anything but a literal `true` means no confetti, also a missing value.
    if (showConfetti !== true) return;
    actions.setShowConfetti?.(true);
    // Not cancelled with the button: a new page may lack it, and the confetti must still end.
    setTimeout(() => actions.setShowConfetti?.(false), CONFETTI_TIME);
  }

  const { state, actions: engine } = useActionsHook({
    state: { isEndPointCalled: dynamicState.isEndPointCalled, firstAction, secondAction },
    actions: {
      onTaskCompleted: actions.onLogButtonActionClicked,
      setModalData: actions.setModalData,
      setIsDisplayed: actions.setIsDisplayed,
      handleOnSuccess,
      // Brings the first text back, yet the button stays disabled, because this too is an answer.
      handleOnSetTimerAgain: () => setAnswered({ label: text }),
    },
  });

  // Once answered, the answer's label is used even if it is undefined. The view then has no text
  // to read out and falls back to 'Log progress'.
  return {
    label: answered ? answered.label : text,
    isLoading: state.isLoading,
    isDisabled: !isEnabled || state.isLoading || answered !== undefined,
    // One existing action of the two is enough for the engine to take the press.
    press: () => ([firstAction, secondAction].some(doesObjectExist) ? engine.handleOnClick() : actions.buttonClick?.()),
  };
}

function LogButtonView(props: ILogButtonProps) {
  const { image, variant = 'cta-label-lg', nativeId = '', config } = props;
  const { label, isLoading, isDisabled, press } = useLogButton(props);
  const styles = useThemedStyleSheet(generateStyles);
  const { WHITE } = useTheme().DLS.COLOR.NEUTRALS;
  return (
    <View nativeID={nativeId} style={[styles.container, config?.buttonContainer]}>
      <CustomPressable
        disabled={isDisabled}
        aria-busy={isLoading}
        accessibilityLabel={label || isLoading ? undefined : 'Log progress'}
        style={[styles.button, config?.buttonStyles]}
        onPress={() => void press()}
      >
        {isLoading ? (
          <ActivityIndicator accessibilityLabel="Please wait" color={WHITE} />
        ) : (
          <>
            <OptimizedImage source={{ uri: image }} viewWidth="SMALL" style={[styles.icon, config?.imageStyles]} />
            <Typography variant={variant} color={WHITE} style={[styles.label, config?.textStyles]}>
              <RenderHtml>{label}</RenderHtml>
            </Typography>
          </>
        )}
      </CustomPressable>
    </View>
  );
}
// Has to match the keys picked from `IPageProgress` in `ILogButtonProps`.
LogButtonView.context = ['isEndPointCalled'];
// The same five names as in `IActions`; a callback added there belongs here as well.
LogButtonView.actions = [
  'buttonClick',
  'onLogButtonActionClicked',
  'setModalData',
  'setIsDisplayed',
  'setShowConfetti',
];

/**
 * `minHeight` and the shrinking label let a long text wrap beside the icon and the button grow
 * with it.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    container: { marginHorizontal: SIZE[1] },
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: SIZE[2],
      minHeight: SIZE[6],
      paddingHorizontal: SIZE[2],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.PRIMARY[500],
    },
    icon: { width: SIZE[3], height: SIZE[3] },
    label: { flexShrink: 1, textAlign: 'center' },
  });
