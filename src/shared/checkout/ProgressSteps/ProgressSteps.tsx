import { StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import { DashedLineHorizontal } from '@/lumo/src/components/common/DashedLineHorizontal';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

interface IStep {
  id: number;
  label: string;
}

export interface IProgressStepsProps {
  steps?: readonly IStep[];
  /** The id of the step that the customer is on. Any other value means the first. */
  activeStep?: number | string;
  /** `onStepClick` is a press on the cart's step. */
  actions?: { onStepClick?: () => void };
  /** A press on any later step. */
  navigateToCheckoutAddress?: () => void;
}

interface IProgressStepProps {
  index: number;
  step: IStep;
  isVisited: boolean;
  lastItem: boolean;
  handleStepClick: (id: number) => void;
}

const CART_STEP = 0;

function ProgressStep({ index, step: { id, label }, isVisited, lastItem, handleStepClick }: IProgressStepProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { SUCCESS, TEXT } = useTheme().DLS.COLOR;
  return (
    <>
      <CustomPressable
        accessibilityLabel={`Step ${index + 1}: ${label}`}
        hitSlop={12}
        style={[styles.box, isVisited && styles.visitedBox]}
        onPress={() => handleStepClick(id)}
      >
        <Typography variant="tag-bold" color={isVisited ? TEXT.YELLOW_TEXT : TEXT.SECONDARY_TEXT}>
          {index + 1}
        </Typography>
      </CustomPressable>
      <Typography variant="tag-regular" color={isVisited ? SUCCESS[500] : TEXT.SECONDARY_TEXT}>
        {label}
      </Typography>
      {!lastItem && (
        <View style={styles.connector}>
          <DashedLineHorizontal width={55} height={10} isVisited={isVisited} />
        </View>
      )}
    </>
  );
}

/** The numbered steps from the cart to the payment. */
export function ProgressSteps({
  steps = [],
  activeStep = 'cart',
  actions,
  navigateToCheckoutAddress,
}: IProgressStepsProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const activePlace = steps.findIndex(({ id }) => id === activeStep);
  const handleStepClick = (id: number) => (id === CART_STEP ? actions?.onStepClick?.() : navigateToCheckoutAddress?.());
  return (
    <View style={styles.steps}>
      {steps.map((step, index) => (
        <ProgressStep
          key={step.id}
          index={index}
          step={step}
          isVisited={index <= Math.max(activePlace, 0)}
          lastItem={index === steps.length - 1}
          handleStepClick={handleStepClick}
        />
      ))}
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    steps: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: SIZE[0.75], padding: SIZE[2] },
    box: {
      alignItems: 'center',
      justifyContent: 'center',
      width: SIZE[2.5],
      height: SIZE[2.5],
      borderWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
      borderRadius: BORDER_RADIUS[0.5],
    },
    visitedBox: { borderColor: COLOR.SUCCESS[500], backgroundColor: COLOR.SUCCESS[500] },
    // On a narrow phone the lines give way, not the words.
    connector: { flexShrink: 1, overflow: 'hidden' },
  });
