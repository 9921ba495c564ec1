import AsyncStorage from '@react-native-async-storage/async-storage';
import { noop } from 'es-toolkit';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import {
  RookSyncGate,
  SDKDataSource,
  useRookAppleHealth,
  useRookConfiguration,
  useRookPermissions,
  useRookVariables,
} from 'react-native-rook-sdk';

import { openKit } from '../kit';
import { useHealthSetup } from './healthSetup';
import { inTurn } from './inTurn';
import type { IHealthService, IHealthSyncGateProps } from './types';

/** The kit hands out its methods through hooks alone. */
const useKit = () => ({
  ...useRookConfiguration(),
  ...useRookPermissions(),
  ...useRookAppleHealth(),
  ...useRookVariables(),
});

type Kit = ReturnType<typeof useKit>;

/** Whose record is meant from now on. The kit may keep another: one that it couldn't be told of, or was told of late. */
const CUSTOMER = 'health_customer';

let handOver: (kit: Kit) => void = noop;
const readyKit = new Promise<Kit>((resolve) => (handOver = resolve));
const { ask } = openKit(() => readyKit);

const askInTurn = <Answer,>(question: (kit: Kit) => Promise<Answer>) =>
  inTurn(() => ask(async (kit) => question(await kit)));

/** Where nobody is connected the kit may answer with a failure. */
const connectedId = async ({ getUserID }: Kit) => (await getUserID().catch(() => null)) || null;

async function leave(kit: Kit): Promise<void> {
  // First, so that nothing more is sent for them even if the service can't be told.
  await kit.disableBackGroundUpdates();
  if (await connectedId(kit)) await kit.clearUserID([SDKDataSource.APPLE_HEALTH]);
}

/** Resolves to whoever is connected in the end. */
async function leaveUnlessMeant(kit: Kit): Promise<string | null> {
  const userId = await connectedId(kit);
  if (userId === (await AsyncStorage.getItem(CUSTOMER))) return userId;
  await leave(kit);
  return null;
}

/** A phone that wakes the app for new data has to be told at each start who waits for it. */
const enableBackgroundSync = () =>
  askInTurn(async (kit) => {
    if (await leaveUnlessMeant(kit)) await kit.enableBackGroundUpdates();
  });

export const healthService: IHealthService = {
  async connect(userId) {
    await AsyncStorage.setItem(CUSTOMER, userId);
    await askInTurn(async (kit) => {
      if ((await connectedId(kit)) !== userId) await leave(kit);
      if ((await AsyncStorage.getItem(CUSTOMER)) !== userId) return;
      const isTaken = await kit.updateUserID(userId);
      // It may land after its turn was given up, and after the customer has left.
      await leaveUnlessMeant(kit);
      if (!isTaken) throw new Error('The health-data service has not taken the customer.');
    });
  },
  connectedId: () => askInTurn(connectedId),
  async requestPermissions(scope) {
    // The limit is for the kit: the customer may take their time. Apple tells nobody what they allowed to be read.
    const kit = await ask((opened) => opened);
    if (scope === 'steps') return kit.requestAppleHealthPermissions(['stepCount']);
    await kit.requestAllAppleHealthPermissions();
    return true;
  },
  // Its type says text, an iPhone sends a number.
  syncTodaySteps: () => askInTurn(async (kit) => Number(await kit.getTodaySteps(SDKDataSource.APPLE_HEALTH))),
  enableBackgroundSync,
  async disconnect() {
    await AsyncStorage.removeItem(CUSTOMER);
    await askInTurn(leave);
  },
};

function KitOpener(): null {
  const kit = useKit();
  const open = useEffectEvent(() => {
    handOver(kit);
    useHealthSetup.setState({ isConfigured: true, canRead: true });
    enableBackgroundSync().catch(noop);
  });
  useEffect(() => {
    if (kit.ready) open();
  }, [kit.ready]);
  return null;
}

export function HealthSyncGate({ settings, children }: IHealthSyncGateProps): ReactNode {
  const { environment = 'production', clientUUID = '', password = '', enableLogs = false } = settings;
  return (
    <RookSyncGate
      environment={environment}
      clientUUID={clientUUID}
      password={password}
      enableLogs={enableLogs}
      enableBackgroundSync={false}
      enableEventsBackgroundSync={false}
    >
      <KitOpener />
      {children}
    </RookSyncGate>
  );
}
