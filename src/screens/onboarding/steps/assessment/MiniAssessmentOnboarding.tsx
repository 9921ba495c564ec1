/*
 * Shows the current question of a category and passes choices, button presses and requests to go
 * back on to `useMiniAssessmentScreen`, which holds the questions and answers. The parent owns the
 * category and the back flag: it raises the flag, and an effect here lowers it and decides whether
 * to return to the previous question or to the categories. While a question loads a skeleton
 * stands in its place, and a failed start shows an error with a retry.
 */
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import Button from '@/lumo/src/components/common/Button';
import CheckBoxList from '@/lumo/src/components/common/CheckBoxList';
import { ErrorComponent } from '@/lumo/src/components/common/ErrorComponent';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import { useShortWait, useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { type IMAOption, MACheckBoxItem } from '@/shared/assessment/MACheckBoxItem';
import { WidgetHeader } from '@/widgets/common/CategoryPallette/WidgetHeader';

import { MiniAssessmentAppShell } from './MiniAssessmentAppShell';
import { type FinishStep, useMiniAssessmentScreen } from './useMiniAssessmentScreen';

interface IQuestionsRoute {
  /** `backClick` asks for one question back. */
  states: { category: string; source: string; from: string; showFooter: boolean; backClick: boolean };
  action: {
    setBackClick: (isAsked: boolean) => void;
    setCategory: (category: string) => void;
    onComplete: FinishStep;
  };
  /**
   * Left out, it counts as false.
   */
  autoRedirect?: boolean;
  eventData: object;
}

/** The questions of one category, one at a time. */
export function MiniAssessmentOnboarding({ route }: { route: IQuestionsRoute }) {
  const { states, action, autoRedirect = false, eventData } = route;
  const styles = useThemedStyleSheet(getStyles);
  // The category goes on in lower case, so a key "Hair" is asked for and reported as "hair".
  const [form, { load, handleGoBack, onCtaClick, onSelectionChange }] = useMiniAssessmentScreen({
    source: states.source,
    from: states.from,
    autoRedirect,
    onComplete: action.onComplete,
    rawDetails: { category: states.category.toLowerCase() },
    eventData,
  });

  // True for the first while of a request. It keeps an impatient press from throwing away the
  // answers, yet lets the customer out when the request drags on.
  const isHeld = useShortWait(form.isLoading);
  // An effect event sees the latest form without being a dependency, so the effect below runs when
  // the flag changes and not whenever a question arrives.
  const answerBack = useEffectEvent(() => {
    // Lowered first, whatever follows: if it stayed true, the next press would change nothing and
    // the effect wouldn't run again.
    action.setBackClick(false);
    // Also true with no question loaded yet. With 0 or 1 in `chatData`, back leads to the
    // categories at once, even during a request; with 3 it goes to the second question, or does
    // nothing while a fresh request is held.
    const isFirst = form.chatData.length < 2;
    if (!isFirst && !form.isLoading) handleGoBack();
    else if (isFirst || !isHeld) action.setCategory('');
  });
  useEffect(() => {
    if (states.backClick) answerBack();
  }, [states.backClick]);

  // The step's own back control stands above it.
  if (form.hasStartFailed) return <ErrorComponent showBackButton={false} onRetry={load} />;
  // Everything below relies on this return: `currentQuestion` is read only once there is a
  // question, and no option can be tapped while an answer is on its way.
  if (form.isLoading || form.chatData.length === 0) return <MiniAssessmentAppShell />;

  const { header, input = 'radio', multipleSelect = false, options = [], buttonCta } = form.currentQuestion;
  // The option's number becomes the row's `id`. The override of `isSelected` is spread last so
  // that it wins over a choice made in advance, which must not be sent again after a failure or on
  // the way back.
  const rows = options.map((option): IMAOption => ({
    ...option,
    id: option.option,
    autoRedirect: form.currentQuestion.autoRedirect,
    ...(form.waitsForChoice && { isSelected: false }),
  }));
  const label = buttonCta?.htmlText || buttonCta?.text;
  // `hideButton` has to be exactly false: a question that doesn't mention it gets no button.
  // Neither does a single choice, nor a step whose footer link takes the button's place.
  const hasButton = !states.showFooter && multipleSelect && buttonCta?.hideButton === false && !!label;

  // The key is the number of questions so far, so going from 2 to 3, or back, mounts a new scroll
  // view that starts at the top.
  return (
    <View style={styles.page}>
      <ScrollView key={form.chatData.length} showsVerticalScrollIndicator={false} contentContainerStyle={styles.body}>
        {header && (
          <View style={styles.header}>
            <WidgetHeader {...header} />
          </View>
        )}
        <CheckBoxList<IMAOption>
          inputType={input}
          multipleSelect={multipleSelect}
          data={rows}
          values={form.selectedIdsList}
          onValueChange={onSelectionChange}
          CheckBoxItemRender={MACheckBoxItem}
        />
      </ScrollView>
      {hasButton && (
        <View style={styles.footer}>
          <Button
            testID="continueCta"
            size="lg"
            fullWidth
            textVariant="cta-label-lg"
            iconPosition="start"
            icon={
              !!buttonCta.icon && (
                <OptimizedImage source={{ uri: buttonCta.icon }} viewWidth="SMALL" style={styles.icon} />
              )
            }
            disabled={form.selectedIdsList.length === 0}
            onPress={() => onCtaClick(buttonCta.actionObj, buttonCta.analyticsData)}
          >
            <RenderHtml>{label}</RenderHtml>
          </Button>
        </View>
      )}
    </View>
  );
}

const getStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    page: { flex: 1 },
    body: { paddingVertical: SIZE[1] },
    // In line with the rows.
    header: { width: '90%', alignSelf: 'center' },
    footer: { width: '90%', alignSelf: 'center', paddingVertical: SIZE[1.5] },
    icon: { width: SIZE[2.5], height: SIZE[2.5] },
  });
