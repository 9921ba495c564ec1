/*
 * Lays a button over the app that opens a sheet with the recorded requests, below the hashes from
 * the SMS retriever. The build's configuration decides whether RequestLog is mounted at all, and
 * the stored switch whether it draws anything. Mounting reads that switch back from storage, and
 * once it is on, logging starts.
 */
import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';

import { BRAND_CONFIG } from '@/config/brand';
import { BottomSheet } from '@/lumo/src/components/kit/BottomSheet';
import { useBottomSheetController, useThemedStyleSheet } from '@/lumo/src/hooks';
import { NetworkLogList } from '@/platform/diagnostics/network-logger';
import { getHashes } from '@/platform/sms-retriever';
import { useNetworkLoggerStore } from '@/stores/network-logger';

import { generateStyles } from './NetworkInfo.styles';
import { NetworkInfoIcon } from './NetworkInfoIcon';
import { startNetworkLogging } from './startNetworkLogging';

function useSmsHashes(): string {
  const [hashes, setHashes] = useState('Not Evaluate yet.');
  useEffect(() => {
    // An empty list and a failure are treated alike: the initial text stays.
    getHashes().then(
      (found) => found.length > 0 && setHashes(found.join(',')),
      () => undefined,
    );
  }, []);
  return hashes;
}

function RequestLog() {
  const styles = useThemedStyleSheet(generateStyles);
  const [isOpen, open, close] = useBottomSheetController();
  const hashes = useSmsHashes();
  const isWanted = useNetworkLoggerStore((state) => state.enableNetworkLogger);
  // void keeps the effect from returning a promise, which React would take for a cleanup function.
  useEffect(() => void useNetworkLoggerStore.persist.rehydrate(), []);
  useEffect(() => {
    if (isWanted) startNetworkLogging();
  }, [isWanted]);

  // Stands below all hooks, so that their order stays the same when the switch changes.
  if (!isWanted) return null;
  return (
    <>
      <NetworkInfoIcon onNetworkLogClick={isOpen ? close : open} />
      <BottomSheet visible={isOpen} onBackButtonPress={close} onBackdropPress={close}>
        <View style={styles.sheet}>
          <View style={styles.strip}>
            <Text selectable style={styles.hashes}>
              {hashes}
            </Text>
          </View>
          <NetworkLogList />
        </View>
      </BottomSheet>
    </>
  );
}

/** For developers: the requests of this run, over whatever the app shows. */
export const NetworkInfo = () => (BRAND_CONFIG.ENABLE_NETWORK_LOGGING ? <RequestLog /> : null);
