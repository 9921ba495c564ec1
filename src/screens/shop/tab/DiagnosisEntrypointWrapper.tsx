/*
 * Shows the card that leads from the shop into the diagnosis, and reports when it is seen and when
 * it is pressed. The widget's data is read through `diagnosisCard`; if that gives no card, nothing
 * is drawn and no view is reported. A press starts the card's action and sends the click event.
 */
import { use, useEffect } from 'react';
import { View } from 'react-native';

import { useEventSwitch } from '@/actions';
import { AskedAt } from '@/core/answers';
import { address, color, filledText, flag, needed, openRecord, orElse, record, text } from '@/core/shape';
import { useTheme } from '@/lumo/src/theme';
import { DiagnosisEntrypoint } from '@/shared/home/DiagnosisEntrypoint';
import { analytics, EVENT_MAP } from '@/utils/analytics';
import type { IWidgetContainerProps } from '@/widgets/types';

/**
 * The title is the one field a card can't do without. `page` falls back to "Shop", so the events
 * of a valid card have a page name.
 */
export const diagnosisCard = record({
  cardTitle: needed(filledText),
  cardSubtitle: text,
  cardBannerImageUrl: address,
  cardBorderColor: color,
  hasDiagnosisEntrypointGenericWrapper: flag,
  cta: record({ ctaLabel: text, action: text, actionData: openRecord({ category: text }) }),
  /** As its events name it. */
  page: orElse(text, 'Shop'),
});

/**
 * Made once, outside the component, so that its functions stay the same between renders. The
 * effect below depends on one of them and would otherwise report a view after each render.
 */
const TRACKING = {
  onDiagnosisEntrypointViewed: (properties: { page: string }) =>
    analytics.trigger(EVENT_MAP.MINI_ASSESSMENT_CARD_VIEWED, properties),
  onDiagnosisEntrypointCtaClicked: (properties: { page: string; redirection: string }) =>
    analytics.trigger(EVENT_MAP.MINI_ASSESSMENT_CARD_CLICKED, properties),
};
const useDiagnosisEntrypointTracking = () => TRACKING;

/** The shop's way into the diagnosis. */
export function DiagnosisEntrypointWrapper({ widgetData }: IWidgetContainerProps) {
  const { SIZE } = useTheme().DLS;
  const { onEventSwitch } = useEventSwitch();
  const { onDiagnosisEntrypointViewed, onDiagnosisEntrypointCtaClicked } = useDiagnosisEntrypointTracking();
  const card = diagnosisCard(widgetData?.data);
  const page = card?.page;
  // Not used in the effect's body, only as a dependency: a new value reports the view again even
  // if the page is the same.
  const askedAt = use(AskedAt);
  // Depends on the page's name and not on the card, so a render with the same name sends nothing.
  // It has to stand before the early return, as hooks must run in each render, and therefore
  // checks for a missing card itself.
  useEffect(() => {
    if (page !== undefined) onDiagnosisEntrypointViewed({ page });
  }, [page, onDiagnosisEntrypointViewed, askedAt]);

  if (!card) return null;
  return (
    <View style={{ marginHorizontal: SIZE[2], marginTop: SIZE[2] }}>
      <DiagnosisEntrypoint
        state={card}
        actions={{
          // The action isn't awaited, so the click is reported without waiting for its outcome. A
          // card without a category reports an empty `redirection`.
          cardCtaClicked(action, actionData) {
            void onEventSwitch(action, actionData);
            onDiagnosisEntrypointCtaClicked({ page: card.page, redirection: card.cta?.actionData?.category ?? '' });
          },
        }}
      />
    </View>
  );
}
