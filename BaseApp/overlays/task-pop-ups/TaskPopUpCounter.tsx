/*
 * Asks a question that is answered by counting up or down, then gives way to the closing screen.
 * The hook owns the number, its limits and the submission; the component only draws its state and
 * passes presses back. While the question is shown its layout is reported to the hook, whose
 * height then sizes the closing screen.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import type { ITaskPopUpCounterProps } from '@/stores/overlays/popUpShapes';

import { CounterDecrementIcon, CounterIncrementIcon } from './CounterIcons';
import { FinalSubmission } from './FinalSubmission';
import { PopUpFooter } from './PopUpFooter';
import { PopUpHeader } from './PopUpHeader';
import { useTaskPopUopCounter } from './useTaskPopUopCounter';

/** Asks for a number. */
export function TaskPopUpCounter(popUp: ITaskPopUpCounterProps) {
  const { title, subTitle, image, text, cta, finalScreenConfig } = popUp;
  const styles = useThemedStyleSheet(generateStyles);
  const [state, actions] = useTaskPopUopCounter(popUp);
  const { counter, disableIncrementCounter, isSubmitButtonDisabled } = state;
  // The closing screen doesn't report its layout, so the height isn't updated from here on. The
  // config is spread last, so a height inside it would win over the one from the state.
  if (state.finalScreenEnabled) return <FinalSubmission height={state.height} {...finalScreenConfig} />;
  return (
    <View style={styles.popUp} onLayout={actions.handleLayoutChange}>
      <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
        <PopUpHeader title={title} subTitle={subTitle} />
        <View style={[styles.box, !!image && styles.boxWithPicture]}>
          {!!image && (
            <View style={styles.pictureOnEdge}>
              <OptimizedImage source={{ uri: image }} viewWidth="SMALL" style={styles.picture} />
            </View>
          )}
          <View style={styles.row}>
            <CounterDecrementIcon disabled={isSubmitButtonDisabled} onPress={actions.handleDecrementCounter} />
            <Typography variant="heading-3xl-regular" accessibilityLiveRegion="polite">
              {String(counter)}
            </Typography>
            {/* Takes the press that the disabled button lets through, to say why it counts no further. */}
            <CustomPressable
              accessible={false}
              tabIndex={-1}
              testID="counter-limit"
              style={disableIncrementCounter && styles.atLimit}
              onPress={actions.handleIncrementCounter}
            >
              <CounterIncrementIcon disabled={disableIncrementCounter} onPress={actions.handleIncrementCounter} />
            </CustomPressable>
          </View>
          <Typography variant="body-base-bold" style={styles.unit}>
            {text}
          </Typography>
        </View>
      </ScrollView>
      <PopUpFooter cta={cta} hasAnswer={!isSubmitButtonDisabled} onSubmit={actions.handleSubmitButtonClick} />
    </View>
  );
}

/**
 * With a picture, the box moves down by SIZE[4], the same distance that the picture is lifted
 * above the box, so it doesn't run into the header. The extra top padding keeps the counter clear
 * of its lower part, and the sheet's colour behind the picture interrupts the border where it
 * crosses.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    popUp: { flexShrink: 1, alignSelf: 'stretch' },
    box: {
      gap: SIZE[1],
      marginHorizontal: SIZE[2],
      marginBottom: SIZE[1],
      padding: SIZE[3],
      borderWidth: STROKE[2],
      borderColor: COLOR.NEUTRALS.TEXT_FIELD_STROKE,
      borderRadius: BORDER_RADIUS[2],
    },
    boxWithPicture: { marginTop: SIZE[4], paddingTop: SIZE[6] },
    pictureOnEdge: {
      position: 'absolute',
      top: -SIZE[4],
      alignSelf: 'center',
      paddingHorizontal: SIZE[1],
      backgroundColor: COLOR.BACKGROUND[500],
    },
    picture: { width: SIZE[8], height: SIZE[8] },
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    atLimit: { opacity: 0.8 },
    unit: { textAlign: 'center', color: COLOR.TEXT.SECONDARY_TEXT },
  });
