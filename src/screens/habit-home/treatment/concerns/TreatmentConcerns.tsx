/*
 * Shows the customer's concerns as pills and the plan of the active one as a tree of widgets.
 * useTreatmentConcerns holds both the choice and the answer. Its actions go to the pills and, as
 * additionalActions, to the plan's widgets, so a widget inside the plan can switch the concern
 * too.
 */
import { StyleSheet, View } from 'react-native';

import { AskedAt } from '@/core/answers';
import { SCREENS } from '@/core/navigation/screenNames';
import HabitInternalAppShell from '@/lumo/src/components/common/HabitInternalAppShell';
import { PillsV2 } from '@/lumo/src/components/common/PillsV2';
import { StringComponent } from '@/lumo/src/components/common/StringComponentV2';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import WidgetLayout from '@/widgets/frames/WidgetLayout';
import { behindShape, type WidgetProps, WidgetTreeUsingMap } from '@/widgets/runtime';

import { NetworkFailure } from '../../page/NetworkFailure';
import { useMountEvents } from '../useMountEvents';
import { treatmentConcerns } from './shape';
import { useTreatmentConcerns } from './useTreatmentConcerns';

type Props = WidgetProps<typeof treatmentConcerns, object, { disableFetch: boolean }>;

function TreatmentConcernsView({ header, layout, data: { heading, concerns }, dynamicState }: Props) {
  const styles = useThemedStyleSheet(generateStyles);
  const { SIZE } = useTheme().DLS;
  // A missing flag counts as true: the view asks for its request to be held back until the page
  // says false.
  const { disableFetch = true } = dynamicState;
  const { state, actions } = useTreatmentConcerns({ concerns, disableFetch });
  return (
    <WidgetLayout {...layout}>
      <WidgetLayout.Header {...header} />
      <View style={styles.choice}>
        {heading && (
          <StringComponent
            text={heading}
            variant="subheading-bold"
            otherStylesConfig={{ container: styles.heading, text: styles.headingText }}
          />
        )}
        <PillsV2
          data={concerns}
          activeItem={state.activeConcern}
          actions={actions}
          configStyles={{ marginTop: 0, marginEnd: SIZE[1] }}
        />
      </View>
      <ActiveConcern state={state} actions={actions} disableFetch={disableFetch} />
    </WidgetLayout>
  );
}
// Names the page state that the view reads. Keep it in step with the last argument of WidgetProps
// above.
TreatmentConcernsView.context = ['disableFetch'];

/** A pill for each of the customer's concerns, and below them the plan of the chosen one. */
export const TreatmentConcerns = behindShape(treatmentConcerns, TreatmentConcernsView);

/**
 * The key gives each concern a widget tree of its own, so state from one plan isn't carried into
 * the next. AskedAt tells the widgets which answer they belong to.
 */
function ActiveConcern({
  state: { activeConcern, askedAt, treatmentPlanData, isConcernDataLoading, error },
  actions,
  disableFetch,
}: ReturnType<typeof useTreatmentConcerns> & { disableFetch: boolean }) {
  // Stands above the early returns, as a hook must. Events wait for as long as fetching is held
  // back.
  useMountEvents(disableFetch ? undefined : treatmentPlanData.onMountEvents);
  // Also covers a request that is held back, since loading here means neither an answer nor an
  // error.
  if (isConcernDataLoading) return <HabitInternalAppShell />;
  if (error) return <NetworkFailure error={error} failureBlock={SCREENS.TREATMENT_PLAN} />;
  return (
    <AskedAt key={activeConcern?.id} value={askedAt}>
      <WidgetTreeUsingMap pageData={treatmentPlanData.treatmentPlan} additionalActions={actions} />
    </AskedAt>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    choice: { paddingVertical: SIZE[1], paddingStart: SIZE[1], backgroundColor: COLOR.NEUTRALS.WHITE },
    heading: { backgroundColor: COLOR.NEUTRALS.WHITE },
    headingText: { color: COLOR.NEUTRALS.BLACK },
  });
