import { ScrollView, StyleSheet, View } from 'react-native';

import { AskedAt } from '@/core/answers';
import { ErrorComponent } from '@/lumo/src/components/common/ErrorComponent';
import HabitInternalAppShell from '@/lumo/src/components/common/HabitInternalAppShell';
import { WaitingPage } from '@/lumo/src/components/common/WaitingPage';
import { useShortWait, useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { WidgetTreeUsingMap } from '@/widgets/runtime';

import { HabitBannerTop } from '../../blocks/HabitBannerTop';
import { TaskSheet } from '../../page/TaskSheet';
import { LogButton } from '../LogButton';
import { PageTopBar } from '../PageTopBar';
import { useSummaryPage } from './useSummaryPage';

/** How far the panel lies over the banner's lower edge. */
const OVERLAP = 20;

/** What the customer's habits have come to so far, and the way to the logs. */
export function SummaryPage() {
  const [{ summary, askedAt, isLoading, context }, actions] = useSummaryPage();
  const styles = useThemedStyleSheet(getStyles, { showBanner: Boolean(summary?.banner) });
  const { handleGoBack, onViewLogsClick } = actions;
  const isWaiting = useShortWait(isLoading);

  if (!summary) return isLoading ? <HabitInternalAppShell /> : <ErrorComponent handleGoBack={handleGoBack} />;
  const { title, banner, summaryPage, viewLogs } = summary;
  return (
    <WaitingPage isWaiting={isWaiting} skeleton={<HabitInternalAppShell />}>
      <AskedAt value={askedAt}>
        <View style={styles.page}>
          {banner ? (
            <HabitBannerTop {...banner} actions={{ onBackPress: handleGoBack }} />
          ) : (
            <PageTopBar title={title} handleGoBack={handleGoBack} />
          )}
          <ScrollView showsVerticalScrollIndicator={false} style={styles.panel} contentContainerStyle={styles.widgets}>
            <WidgetTreeUsingMap pageData={summaryPage} additionalActions={actions} context={context} />
          </ScrollView>
          {viewLogs && (
            <View style={styles.button}>
              <LogButton {...viewLogs} actions={{ buttonClick: onViewLogsClick }} />
            </View>
          )}
          <TaskSheet context={context} actions={actions} />
        </View>
      </AskedAt>
    </WaitingPage>
  );
}

const getStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme, { showBanner }: { showBanner: boolean }) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: COLOR.BACKGROUND[200] },
    panel: {
      backgroundColor: COLOR.BACKGROUND[200],
      ...(showBanner && {
        marginTop: -OVERLAP,
        borderTopLeftRadius: BORDER_RADIUS[2],
        borderTopRightRadius: BORDER_RADIUS[2],
      }),
    },
    widgets: { paddingTop: SIZE[3] },
    button: { marginVertical: SIZE[1] },
  });
