/*
 * Fetches the customer's logs and chooses between skeleton, error view, list and a text for no
 * logs. `useViewLogsPageData` holds the request, `useViewLogsPage` adds the view event and the way
 * back, and the component only decides what to draw.
 */
import { StyleSheet, View } from 'react-native';

import { API_URL } from '@/config/apiUrl';
import { ErrorComponent } from '@/lumo/src/components/common/ErrorComponent';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { useGoBack } from '@/navigation/hooks';

import { fetchPageRecord } from '../../page/pageRequests';
import { usePageRecord } from '../../page/usePageRecord';
import { usePageViewEvent } from '../../page/usePageViewEvent';
import { PageTopBar } from '../PageTopBar';
import { DailyLogsList } from './DailyLogsList';
import { LogPageAppShell } from './LogPageAppShell';
import { habitLogsData } from './logsRecord';

/**
 * No `given` record is passed, so opening the page sends a request. `getViewLogsPageData` takes no
 * arguments, which keeps a caller's event object from reaching `load` as options.
 */
export function useViewLogsPageData() {
  const [page, load] = usePageRecord(() => fetchPageRecord(API_URL.GROWTH_LOGS, habitLogsData));
  const { record: viewLogsPageData, isLoading, apiError } = page;
  return { state: { viewLogsPageData, isLoading, apiError }, actions: { getViewLogsPageData: () => load() } };
}

function useViewLogsPage() {
  const { viewLogsPageData: logs, isLoading } = useViewLogsPageData().state;
  // Before the record arrives the event is undefined, and nothing is reported.
  usePageViewEvent(logs?.analyticsData);
  const goBack = useGoBack();
  return [{ logs, isLoading }, { handleGoBack: () => goBack() }] as const;
}

/**
 * A record may come without `emptyState`; spreading undefined then gives neither text, and the
 * space under the bar stays blank. One text of the two is enough to draw the block.
 */
function NoLogs({ title, subTitle }: { title?: string; subTitle?: string }) {
  const styles = useThemedStyleSheet(getStyles);
  if (!title && !subTitle) return null;
  return (
    <View style={styles.empty}>
      <Typography variant="subheading-regular" style={styles.emptyTitle}>
        {title}
      </Typography>
      <Typography variant="body-base-regular" style={styles.emptySubTitle}>
        {subTitle}
      </Typography>
    </View>
  );
}

/** What the customer has logged, with notes and photos. */
export function ViewLogsPage() {
  const styles = useThemedStyleSheet(getStyles);
  const [{ logs, isLoading }, { handleGoBack }] = useViewLogsPage();

  // The order counts: until the first answer `logs` is undefined as well, so asking for it first
  // would show the error in place of the skeleton.
  if (isLoading) return <LogPageAppShell />;
  if (!logs) return <ErrorComponent handleGoBack={handleGoBack} />;
  // A missing `list` is treated like an empty one. The bar is drawn in both cases, so the way back
  // is there without logs too.
  return (
    <View style={styles.page}>
      <PageTopBar title={logs.title} handleGoBack={handleGoBack} />
      {logs.list?.length ? <DailyLogsList logsList={logs.list} /> : <NoLogs {...logs.emptyState} />}
    </View>
  );
}

const getStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: COLOR.BACKGROUND[200] },
    empty: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    emptyTitle: { width: '75%', marginTop: SIZE[2], marginBottom: SIZE[1], textAlign: 'center' },
    emptySubTitle: { width: '85%', textAlign: 'center' },
  });
