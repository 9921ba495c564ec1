/*
 * Puts the diagnosis card on a page with margins of its own and gives its button an effect. A
 * press comes back from the card through `cardCtaClicked`, is reported as an analytics event and
 * then passed to the event switch.
 */
import { View } from 'react-native';

import { useEventSwitch } from '@/actions';
import { useTheme } from '@/lumo/src/theme';
import { textOf } from '@/lumo/src/utils/serverData';
import { DEFAULT_WIDGET, triggerAllAnalyticsEvents } from '@/utils/analytics';

import { DiagnosisEntrypoint, type IDiagnosisEntrypoint } from './DiagnosisEntrypoint';

interface IEntrypointOfPage extends IDiagnosisEntrypoint {
  cta?: IDiagnosisEntrypoint['cta'] & { analyticsData?: { eventName?: string; properties?: object } | null };
}

/** The way into the diagnosis as a page's widget. The page names the event that a press is reported as. */
export function DiagnosisEntrypointGenericWrapper(entrypoint: IEntrypointOfPage) {
  const { SIZE } = useTheme().DLS;
  const { onEventSwitch } = useEventSwitch();
  // With no button or no analytics data, both are undefined; a press still goes through the
  // handler below.
  const { eventName, properties } = entrypoint.cta?.analyticsData ?? {};
  return (
    <View style={{ marginHorizontal: SIZE[2], marginTop: SIZE[5] }}>
      <DiagnosisEntrypoint
        state={{ ...entrypoint, hasDiagnosisEntrypointGenericWrapper: true }}
        actions={{
          cardCtaClicked(action, actionData) {
            triggerAllAnalyticsEvents(textOf(eventName), properties, DEFAULT_WIDGET);
            // Comes after the report, and `void` marks that its outcome isn't waited for.
            void onEventSwitch(action, actionData);
          },
        }}
      />
    </View>
  );
}
