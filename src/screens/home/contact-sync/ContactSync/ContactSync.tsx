import { StyleSheet, View } from 'react-native';

import { useAppActions, useIsUnderWay } from '@/actions';
import Button from '@/lumo/src/components/common/Button';
import { LoadFailure } from '@/lumo/src/components/common/LoadFailure';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import type { IScreenProps } from '@/navigation/routeTable';
import { analytics, EVENT_MAP } from '@/utils/analytics';
import { DynamicPage } from '@/widgets/runtime';
import type { IWidgetsPage } from '@/widgets/types';

import { useHomeActions } from '../../useHomeActions';
import type { IContactSyncPage } from '../contactRequests';
import { useContactSync } from './useContactSync';

const PAGE = { pageName: 'ContactSyncPage' } as const;

/** What the comparison of the customer's contacts has brought to light. */
export function ContactSync({ route }: Pick<IScreenProps, 'route'>) {
  const { pageData, isLoading, tryAgain } = useContactSync({ route });
  const styles = useThemedStyleSheet(generateStyles);
  if (!pageData) return isLoading ? null : <LoadFailure onRetry={tryAgain} />;
  return (
    <View style={styles.screen}>
      <ContactSyncPage widgets={pageData.widgets} widgetData={pageData.widgetData} />
      {pageData.footer && <Footer {...pageData.footer} />}
    </View>
  );
}

function ContactSyncPage({ widgets, widgetData }: IWidgetsPage) {
  const { SIZE } = useTheme().DLS;
  const [{ context }, actions] = useHomeActions();
  return (
    <DynamicPage
      widgets={widgets}
      widgetsData={widgetData}
      page={PAGE}
      context={context}
      additionalActions={actions}
      bottomSpace={SIZE[10]}
    />
  );
}

function Footer({ label, actions }: NonNullable<IContactSyncPage['footer']>) {
  const styles = useThemedStyleSheet(generateStyles);
  const { handleAppActions } = useAppActions();
  const isBusy = useIsUnderWay(actions);

  function onPress() {
    analytics.trigger(EVENT_MAP.TRUST_CARD_CTA_CLICKED, { ScreenName: 'ContactList', Label: label });
    handleAppActions(actions);
  }

  return (
    <View style={styles.footer}>
      <Button fullWidth aria-busy={isBusy} textVariant="cta-label-lg" onPress={onPress}>
        {label}
      </Button>
    </View>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: COLOR.BACKGROUND[200] },
    footer: {
      padding: SIZE[2],
      borderTopWidth: SIZE[0.12],
      borderTopColor: COLOR.DIVIDERS.LIGHT,
      backgroundColor: COLOR.NEUTRALS.WHITE,
    },
  });
