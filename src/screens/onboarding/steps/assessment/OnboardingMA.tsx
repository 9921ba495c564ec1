/*
 * Switches between a palette of categories and the questions of the chosen one, with an optional
 * footer link that skips the questions. The chosen category is the only switch: an empty string
 * means the palette. A back press raises a flag that the questions component answers, either by
 * going one question back or by emptying the category. The step ends through `onComplete`, whereas
 * `onGiveUp` serves the error view shown when there is nothing to choose.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { getCurrentBrand } from '@/config/brand';
import { text } from '@/core/shape';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import { ErrorComponent } from '@/lumo/src/components/common/ErrorComponent';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import Header, { BackIconNew } from '@/navigation/header';
import { useBackKey } from '@/navigation/useBackKey';
import type { OnBoardingFlowId } from '@/stores/onboarding-flow';
import { EVENT_MAP, triggerAnalyticsEvents } from '@/utils/analytics';
import { useOneAtATime } from '@/utils/useOneAtATime';
import CategoryPallette from '@/widgets/common/CategoryPallette';

import type { IStep } from '../step';
import { MiniAssessmentOnboarding } from './MiniAssessmentOnboarding';
import { hasCategoryToChoose, type IOnboardingMA } from './shape';
import type { FinishStep } from './useMiniAssessmentScreen';

interface IOnboardingMAProps extends IOnboardingMA {
  stepData: IStep;
  flowId: OnBoardingFlowId;
  /**
   * May be asked for from several places; the container lets the first call through and ignores
   * the rest.
   */
  onComplete: FinishStep;
  /** Moves the flow on without the step's actions. */
  onGiveUp?: () => void;
}

export function OnboardingMA({
  categoryData,
  miniAssessmentData,
  source,
  from,
  showHeader,
  header,
  showFooter,
  logInFooter,
  stepData: { type, enableSkip, skipEntireFlow },
  flowId,
  onComplete,
  onGiveUp,
}: IOnboardingMAProps) {
  const styles = useThemedStyleSheet(getStyles);
  const [category, setCategory] = useState('');
  // A request, not a state of the screen: raised by the back controls here and lowered by the
  // questions component once it has dealt with it.
  const [backClick, setBackClick] = useState(false);
  const { attempt } = useOneAtATime();
  const eventData = { stepId: type, flowId, enableSkip, skipEntireFlow };

  // Bound to an open category because only the questions lower the flag. Raised over the palette
  // it would stay up, and the next category chosen would close as soon as it was mounted.
  useBackKey(() => setBackClick(true), !!category);

  // Stands below the hooks, which must run in the same order on every render. A palette counts as
  // empty unless some card has a name or an image and also a category key, so `data: []` ends
  // here.
  if (!hasCategoryToChoose(categoryData)) return <ErrorComponent handleGoBack={onGiveUp} />;

  // Passes no extras and no claim, so the held-back form action gets an empty body. `category` is
  // empty in the event when the link is pressed over the palette. The promise is returned so that
  // `attempt` can follow the skip to its end.
  function skipQuestions() {
    triggerAnalyticsEvents(EVENT_MAP.ON_BOARDING_SKIP, { category, Source: from, ...eventData });
    return onComplete();
  }

  // Both forms raise the same flag, so the questions needn't know which one is shown. Over the
  // palette neither is rendered.
  const topControl = showHeader ? (
    <Header
      brand={getCurrentBrand()}
      title={header?.title}
      rightText={header?.rightText}
      haveBackIcon
      newBackIcon
      overlayHeader
      onBackPress={() => setBackClick(true)}
    />
  ) : (
    <CustomPressable accessibilityLabel="Back" style={styles.back} onPress={() => setBackClick(true)}>
      <BackIconNew />
    </CustomPressable>
  );
  // Either text may be missing. The footer appears with one of them, and without both it is left
  // out even when `showFooter` is set.
  const [lead, link] = [logInFooter?.text, logInFooter?.cta?.text];

  return (
    <View style={styles.page}>
      {!!category && topControl}
      {category ? (
        <MiniAssessmentOnboarding
          route={{
            states: { category, from, source, showFooter, backClick },
            ...miniAssessmentData,
            eventData,
            action: { setBackClick, setCategory, onComplete },
          }}
        />
      ) : (
        <ScrollView
          showsVerticalScrollIndicator={false}
          style={enableSkip && styles.belowSkip}
          contentContainerStyle={styles.palette}
        >
          <CategoryPallette
            {...categoryData}
            actions={{
              // Only reports the press; the change of screen comes from the card's `cta` below.
              onHomeCategoryCardClick: (name: string) =>
                triggerAnalyticsEvents(EVENT_MAP.HOME_CATEGORY_CARD_CLICKED, { Category: name, Source: from }),
              // A value that isn't text becomes the empty string, which leaves the palette open
              // instead of starting questions without a category.
              onGenericAction: (cta: { params?: { category?: unknown } }) =>
                setCategory(text(cta.params?.category) ?? ''),
            }}
          />
        </ScrollView>
      )}
      {showFooter && !!(lead || link) && (
        <View style={styles.footer}>
          {!!lead && <Typography variant="body-base-regular">{lead}</Typography>}
          {!!link && (
            <CustomPressable style={styles.link} onPress={() => attempt(skipQuestions)}>
              <Typography variant="body-base-bold" style={styles.linkText}>
                {link}
              </Typography>
            </CustomPressable>
          )}
        </View>
      )}
    </View>
  );
}

/**
 * May stand below its use: the component reads it while rendering, after the module has run to its
 * end.
 */
const getStyles = ({ DLS: { COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    page: { flex: 1 },
    back: { alignSelf: 'flex-start', padding: SIZE[2] },
    belowSkip: { marginTop: SIZE[6] },
    palette: { paddingBottom: SIZE[3] },
    footer: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'center',
      minHeight: SIZE[7],
      paddingHorizontal: SIZE[2],
      borderTopWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
    },
    link: { paddingHorizontal: SIZE[1], paddingVertical: SIZE[1.5] },
    linkText: { color: COLOR.TEXT.BRAND_TEXT, textDecorationLine: 'underline' },
  });
