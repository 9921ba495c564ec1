/*
 * Draws one stage of the journey: a row that can be tapped, and beneath it, while the stage is
 * open, its pages of guidance and its button. Whether it is open is the parent's decision; a tap
 * only reports the stage's name and starts the transition. Data from the server is narrowed on the
 * way, so that texts, pages and the button's looks reach the components below in a form that they
 * accept.
 */
import { noop } from 'es-toolkit';
import { View } from 'react-native';

import { useIsUnderWay } from '@/actions';
import type { IAppAction } from '@/core/actions';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import Button, { type IButtonProps } from '@/lumo/src/components/core/Button';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import { recordsOf, textOf } from '@/lumo/src/utils/serverData';
import { transitionAnimation } from '@/lumo/src/utils/transitionAnimation';
import { doesObjectExist } from '@/widgets/actions';
import ChevronSVG from '@/widgets/common/ChevronSVG';

import { generateStyles } from './HealthJourney.styles';
import { type IStagePage, StagePages } from './StagePages';

/**
 * Variant and size are plain strings here because a server may send names that the button doesn't
 * know; they are narrowed just before use.
 */
export interface IStageCta extends IAppAction {
  label?: string;
  variant?: string;
  size?: string;
}

export interface IPlanStage {
  name?: string;
  /** Small lines above and below the name. */
  stepTitle?: string;
  stepText?: string;
  icon?: string;
  /** The customer is in this stage. */
  isCurrent?: boolean;
  eachStage?: readonly (IStagePage | null)[] | null;
  cta?: IStageCta | null;
}

interface IHealthJourneyStepProps {
  planStageData: IPlanStage;
  stepsIcon?: string;
  selectedStageText?: string;
  hideTopPadding?: boolean;
  hideBottomPadding?: boolean;
  /**
   * Also sets the chevron, which is turned by 180 degrees while the stage is closed and stands as
   * drawn while it is open.
   */
  isOpen?: boolean;
  /**
   * Takes away the chevron only. The row can still be tapped, and the tap is still reported.
   */
  hideAccordion?: boolean;
  /**
   * The button is drawn from this prop; the `cta` inside planStageData isn't read here, so the
   * parent has to pass it along.
   */
  cta?: IStageCta | null;
  handleJourneyStepClicked?: (name?: string) => void;
  onAction?: (cta: IStageCta) => void;
}

/**
 * Returns the name itself, typed as one of the known ones, or undefined. For example, "primary"
 * passes as a variant, while "Primary" or a number gives undefined, as the comparison is strict.
 */
const oneOf = <T extends string>(names: readonly T[], name: unknown): T | undefined =>
  names.find((known) => known === name);
const variantOf = ({ variant }: IStageCta): IButtonProps['variant'] =>
  oneOf(['primary', 'secondary', 'tertiary'], variant);
const sizeOf = ({ size }: IStageCta): IButtonProps['size'] => oneOf(['small', 'medium', 'large'], size);

export function HealthJourneyStep({
  planStageData,
  stepsIcon,
  selectedStageText,
  hideTopPadding = false,
  hideBottomPadding = false,
  isOpen = false,
  hideAccordion = false,
  cta,
  handleJourneyStepClicked = noop,
  onAction = noop,
}: IHealthJourneyStepProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { TAG, TEXT } = useTheme().DLS.COLOR;
  const [name, stepTitle, stepText] = [planStageData.name, planStageData.stepTitle, planStageData.stepText].map(textOf);
  const pages = recordsOf(planStageData.eachStage);
  // Asked for while the stage is closed, too, because a hook can't depend on isOpen.
  const isBusy = useIsUnderWay(cta);

  function press() {
    // An empty name is reported as undefined, so that a stage without one doesn't pass for a stage
    // named with an empty text.
    handleJourneyStepClicked(name || undefined);
    transitionAnimation();
  }

  return (
    <View style={[styles.stage, !hideTopPadding && styles.topPadding, !hideBottomPadding && styles.divider]}>
      {planStageData.isCurrent === true && !!selectedStageText && (
        <View style={styles.tag}>
          <Typography variant="x-small" color={TAG.DEFAULT_TAG_TEXT}>
            {selectedStageText}
          </Typography>
        </View>
      )}
      <CustomPressable activeOpacity={0.5} aria-expanded={isOpen} style={styles.row} onPress={press}>
        <OptimizedImage
          source={{ uri: planStageData.icon }}
          viewWidth="THIRD"
          resizeMode="contain"
          style={styles.stageIcon}
        />
        <View style={styles.names}>
          <SmallLine text={stepTitle} />
          {!!name && (
            <Typography variant="body-base-bold" testID="personalizedHelathJourneySteps">
              {name}
            </Typography>
          )}
          <SmallLine text={stepText} />
        </View>
        {!hideAccordion && (
          <View style={!isOpen && styles.turned}>
            <ChevronSVG strokeColor={TEXT.PRIMARY_TEXT} />
          </View>
        )}
      </CustomPressable>
      {isOpen && pages.length > 0 && <StagePages pages={pages} stepsIcon={stepsIcon} />}
      {isOpen && doesObjectExist(cta) && (
        <Button
          label={cta.label}
          variant={variantOf(cta)}
          size={sizeOf(cta)}
          fullWidth
          aria-busy={isBusy}
          onPress={() => onAction(cta)}
        />
      )}
    </View>
  );
}

/**
 * Without a text it renders null instead of an empty line, so the gap between the names isn't
 * spent on nothing. Longer texts are cut after two lines.
 */
function SmallLine({ text }: { text?: string }) {
  const { SECONDARY_TEXT } = useTheme().DLS.COLOR.TEXT;
  return text ? (
    <Typography variant="tag-regular" numberOfLines={2} color={SECONDARY_TEXT}>
      {text}
    </Typography>
  ) : null;
}
