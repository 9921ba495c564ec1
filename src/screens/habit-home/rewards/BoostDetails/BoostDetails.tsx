import { ScrollView, View } from 'react-native';

import { anyRecord, record } from '@/core/shape';
import { ErrorComponent } from '@/lumo/src/components/common/ErrorComponent';
import FeedAppShell from '@/lumo/src/components/common/FeedAppShell';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { IScreenProps } from '@/navigation/routeTable';
import { CountdownIndicator, ShimmerToast } from '@/shared/habits/BoostCountDown';

import { filled } from '../../page/pageRequests';
import { BoostDetailsHeader } from './BoostDetailsHeader';
import { type BoostDetailsConfig, boostDetailsConfig } from './boostDetailsRequest';
import { BoostTaskItem } from './BoostTaskItem';
import { generateStyles } from './styles';
import { useBoostDetails } from './useBoostDetails';

export const params = record({ config: anyRecord });

/** The tasks of a boost, and how long there is for them. */
export function BoostDetails({ route }: IScreenProps) {
  const config = boostDetailsConfig(filled(params(route.params)?.config));
  return config ? <Details config={config} /> : null;
}

function Details({ config }: { config: BoostDetailsConfig }) {
  const styles = useThemedStyleSheet(generateStyles);
  const [{ pageData, isLoading }, { handeTaskCtaOnClick, tryAgain }] = useBoostDetails(config);
  if (isLoading) return <FeedAppShell />;
  if (!pageData) return <ErrorComponent showBackButton={false} onRetry={tryAgain} />;
  const { boost, endsInTimer, taskList = [] } = pageData;
  return (
    <ScrollView style={styles.page}>
      <BoostDetailsHeader boost={boost} />
      <View style={styles.card}>
        <ShimmerToast backgroundColor={endsInTimer?.background}>
          <CountdownIndicator endsInTimer={endsInTimer} />
        </ShimmerToast>
        <View style={styles.tasks}>
          {taskList.map((task, place) => (
            <BoostTaskItem
              key={place}
              task={task}
              isLast={place === taskList.length - 1}
              handeTaskCtaOnClick={handeTaskCtaOnClick}
            />
          ))}
        </View>
      </View>
    </ScrollView>
  );
}
