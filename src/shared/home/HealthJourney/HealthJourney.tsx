/*
 * Lists a treatment's stages in a box and keeps track of which one is open. The stages themselves
 * hold no such state: each is told whether it is open and reports its taps back here, where the
 * position is changed and the caller informed. Presses on a stage's button are passed straight on
 * through `onAction`.
 */
import { noop } from 'es-toolkit';
import { useState } from 'react';
import { View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { recordsOf, textOf } from '@/lumo/src/utils/serverData';
import { doesObjectExist } from '@/widgets/actions';

import { generateStyles } from './HealthJourney.styles';
import { HealthJourneyStep, type IPlanStage, type IStageCta } from './HealthJourneyStep';

export interface IHealthJourneyProps {
  title?: string;
  /** Address of the small picture in front of every line of guidance. */
  stepsIcon?: string;
  /** The label of the stage that the customer is in. */
  selectedStageText?: string;
  planStages?: readonly (IPlanStage | null)[] | null;
  handleJourneyStepClicked?: (name?: string) => void;
  onAction?: (cta: IStageCta) => void;
}

/** The stages of a treatment, one below the other. One at a time can be opened; a single one is always open. */
export function HealthJourney({
  title,
  stepsIcon,
  selectedStageText,
  planStages,
  handleJourneyStepClicked = noop,
  onAction = noop,
}: IHealthJourneyProps) {
  const styles = useThemedStyleSheet(generateStyles);
  // Position within the filtered list below, or null when all are closed. It isn't tied to a
  // stage's content, so after a change of the list it points to whichever stage then stands there.
  const [openPosition, setOpenPosition] = useState<number | null>(null);
  // Filtered before anything is counted, so that the first and last stage and a lone one are
  // judged by what is really drawn.
  const stages = recordsOf(planStages).filter(doesObjectExist);
  if (stages.length === 0) return null;

  const isAlone = stages.length === 1;
  const heading = textOf(title);
  return (
    <View style={styles.journey}>
      {!!heading && (
        <Typography variant="subheading-bold" testID="personalizedHelathJourneyTitle">
          {heading}
        </Typography>
      )}
      <View style={styles.stages}>
        {stages.map((stage, position) => (
          <HealthJourneyStep
            key={position}
            planStageData={stage}
            stepsIcon={textOf(stepsIcon)}
            selectedStageText={textOf(selectedStageText)}
            hideTopPadding={position === 0}
            hideBottomPadding={position === stages.length - 1}
            hideAccordion={isAlone}
            isOpen={isAlone || position === openPosition}
            cta={stage.cta}
            handleJourneyStepClicked={(name) => {
              // A tap on the open stage closes it, and a tap on another one moves the opening
              // there: from 0, a tap on 2 gives 2, and a second tap on 2 gives null. A lone stage
              // ignores the result, since isAlone keeps it open.
              setOpenPosition(position === openPosition ? null : position);
              // Runs for closing taps as well as for opening ones.
              handleJourneyStepClicked(name);
            }}
            onAction={onAction}
          />
        ))}
      </View>
    </View>
  );
}
