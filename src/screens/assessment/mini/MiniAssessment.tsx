/*
 * Draws the mini assessment from the state of its hook: a way back, then a loading shell, a
 * failure with a retry or the current question, and the button that sends the answer. Texts,
 * options, slider, offer and button all come from the current question, so a new question needs no
 * change here. Selecting, going on and going back are left to the hook's actions.
 */
import { ScrollView, View } from 'react-native';

import Button from '@/lumo/src/components/common/Button';
import CheckBoxList from '@/lumo/src/components/common/CheckBoxList';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import { LoadFailure } from '@/lumo/src/components/common/LoadFailure';
import { MiniAssessmentAppShell } from '@/lumo/src/components/common/MiniAssessmentAppShell';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import Header, { BackIconNew } from '@/navigation/header';
import type { IScreenProps } from '@/navigation/routeTable';
import { useBackKey } from '@/navigation/useBackKey';
import { type IMAOption, MACheckBoxItem } from '@/shared/assessment/MACheckBoxItem';
import { OfferBanner } from '@/shared/wallet/OfferBanner';

import { getStyles } from './MiniAssessment.styles';
import { readMiniAssessmentParams } from './miniAssessmentParams';
import { PayOnlineSlider } from './PayOnlineSlider';
import { useMiniAssessmentScreen } from './useMiniAssessmentScreen';

/**
 * HTML wins over the plain text. With neither, the result is empty and the callers leave the
 * element out.
 */
const htmlOr = (html?: string, plain?: string) => (html ? <RenderHtml>{html}</RenderHtml> : plain);

/** A short questionnaire, one question on each page. */
export function MiniAssessment({ route }: IScreenProps) {
  const { category, showHeader, title, source, from } = readMiniAssessmentParams(route.params);
  // The category is put in lower case here, so "Hair" and "hair" are the same to the requests and
  // events.
  const [state, actions] = useMiniAssessmentScreen({ source, from, rawDetails: { category: category.toLowerCase() } });
  const styles = useThemedStyleSheet(getStyles, { showHeader });
  // The phone's key and the back button on the screen share one handler, so both step back a
  // question or leave in the same way.
  useBackKey(actions.handleGoBack);
  // While held, the screen shows only the shell, without header, back button or question. This
  // return must stay below the hooks, which have to run in the same order on each render.
  if (state.isHeld) return <MiniAssessmentAppShell />;

  // Has to be an object even while the first question is loading, since it is taken apart here
  // before the loading state is looked at.
  const step = state.currentQuestion;
  const { slider, offerBanner, buttonCta, options = [] } = step;
  const heading = htmlOr(step.htmlTitle, step.title);
  const subheading = htmlOr(step.htmlSubTitle, step.subTitle);
  // A button without a label is not drawn, so a question needs a text for its button to be
  // answered with it.
  const label = htmlOr(buttonCta?.htmlText, buttonCta?.text);

  // The way back stands outside the loading and failure branches, so it stays while an answer is
  // on its way. The scroll view's key is the length of the chat data: when that changes, the view
  // is built anew and starts at the top. Each option gets its "option" value as its id, and the
  // selected ids must be those same values for the boxes to show as ticked. With none selected,
  // the button is disabled.
  return (
    <View style={styles.screen}>
      {showHeader ? (
        <Header brand={state.BRAND} title={title} haveBackIcon newBackIcon onBackPress={actions.handleGoBack} />
      ) : (
        <CustomPressable accessibilityLabel="Back" hitSlop={12} style={styles.back} onPress={actions.handleGoBack}>
          <BackIconNew />
        </CustomPressable>
      )}
      {state.isLoading && (
        <View style={styles.page}>
          <MiniAssessmentAppShell />
        </View>
      )}
      {state.hasStartFailed && <LoadFailure onRetry={actions.start} />}
      {!state.isLoading && !state.hasStartFailed && (
        <ScrollView
          key={state.chatData.length}
          showsVerticalScrollIndicator={false}
          style={styles.page}
          contentContainerStyle={styles.body}
        >
          {!!(heading || subheading) && (
            <View style={styles.titles}>
              {!!heading && (
                <Typography variant="heading-sm-regular" role="heading" style={styles.title}>
                  {heading}
                </Typography>
              )}
              {!!subheading && (
                <Typography variant="body-base-regular" style={styles.subTitle}>
                  {subheading}
                </Typography>
              )}
            </View>
          )}
          {slider && !slider.hideSlider && (
            <PayOnlineSlider
              data={slider.data}
              showBullets={slider.showBullets ?? false}
              numberOfLines={slider.numberOfLines ?? 2}
              config={{
                sliderContainer: styles.slider,
                variant: slider.variant ?? 'body-base-regular',
                textStyle: styles.sliderText,
              }}
            />
          )}
          <CheckBoxList<IMAOption>
            inputType={step.input ?? 'checkbox'}
            multipleSelect={step.multipleSelect}
            data={options.map((option) => ({ ...option, id: option.option }))}
            values={state.selectedIdsList}
            onValueChange={actions.onSelectionChange}
            CheckBoxItemRender={MACheckBoxItem}
          />
          {!!offerBanner?.text && !offerBanner.hideBanner && (
            <OfferBanner image={offerBanner.image} text={offerBanner.text} config={{ container: styles.offer }} />
          )}
        </ScrollView>
      )}
      {!state.isLoading && buttonCta && !buttonCta.hideButton && !!label && (
        <View style={styles.footer}>
          <Button
            testID="continueCta"
            fullWidth
            textVariant="cta-label-lg"
            iconPosition="start"
            icon={
              !!buttonCta.icon && (
                <OptimizedImage source={{ uri: buttonCta.icon }} viewWidth="SMALL" style={styles.buttonIcon} />
              )
            }
            style={styles.button}
            disabled={state.selectedIdsList.length === 0}
            onPress={() => void actions.onCtaClick(buttonCta.actionObj, buttonCta.analyticsData)}
          >
            {label}
          </Button>
        </View>
      )}
    </View>
  );
}
